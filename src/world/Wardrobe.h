#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

// The rows of catalogue/people: which layers and colours make the hair, clothes and accessory of a number. Colours are
// names of the ramps "hair" (hair) and "cloth" (everything else). An empty cell is nothing, or what is usual.
struct Wardrobe {
    explicit Wardrobe(const std::filesystem::path& folder);

    struct Hair {
        std::string cut, fringe, colour, ornament, ribbon, pattern;
        float length = 1;
    };
    struct Clothes {
        std::string garment, main, second, pattern, detail, collar, sleeves, cover, legs, shoes, shoeColour;
    };
    struct Accessory {
        std::string shape, main, second, mark;
    };
    std::vector<Hair> hair;
    std::vector<Clothes> clothes;
    std::vector<Accessory> accessories;

    // What usually goes with a garment. Some are worn over a shirt of the second colour, to which the sleeves belong.
    struct Garment {
        std::string collar, sleeves, cover, shoes;
        bool overShirt = false;
    };
    std::map<std::string, Garment> garments;

    // Where an accessory sits, and what a cell shows of the canvas. Hats press the hair flat, a helmet hides it, a neck
    // piece lies under head and hair.
    struct Shape {
        std::string place;
        float left = 0, top = 0, size = 0;
    };
    std::map<std::string, Shape> shapes;

    std::map<std::string, std::string> underHats;  // cuts and fringes that no hat fits over, and what they become
    std::vector<std::string> faces;
};
