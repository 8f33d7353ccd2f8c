#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

class Painter;

// The rows of catalogue/people: which layers and colours make the hair, clothes and accessory of a number. Colours are
// names of the ramps "hair" (hair) and "cloth" (everything else). An empty cell is nothing, or what is usual.
struct LookRecipes {
    explicit LookRecipes(const std::filesystem::path& folder);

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

    // What usually goes with a garment. Some are worn over a shirt of the second colour, to which the sleeves belong;
    // some hide the whole body, arms and legs, too.
    struct Garment {
        std::string collar, sleeves, cover, legs, shoes;
        bool overShirt = false, wholeBody = false;
    };
    std::map<std::string, Garment> garments;

    // Where an accessory sits, and the square of the canvas that a cell shows. A "hat" presses the hair flat, a
    // "helmet" hides it, a "band" takes the place of ornaments, a piece on the "body" lies under head and hair, one on
    // the "face" changes nothing.
    struct Shape {
        std::string place;
        float left = 0, top = 0, size = 0;
    };
    std::map<std::string, Shape> shapes;

    std::map<std::string, std::string> underHats;  // cuts and fringes that no hat fits over, and what they become

    // An expression, and what stays on somebody's face whatever it expresses: freckles, a beard
    struct Face {
        std::string expression, trait;
    };
    std::vector<Face> faces;

    // Drawings that these tables name and that aren't there: somebody would lack a sleeve, and nobody would notice.
    std::vector<std::string> unknown(const Painter& painter) const;
};
