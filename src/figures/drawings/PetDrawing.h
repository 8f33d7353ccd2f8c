#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "engine/drawing/Painter.h"
#include "figures/drawings/Pose.h"

// The parts of a pet, as its record has them: numbers of the lists in catalogue/pets. 0 is no wing, tail or accessory.
struct PetLook {
    int head = 0, body = 0, leg = 0, wing = 0, tail = 0, accessory = 0;

    bool operator==(const PetLook&) const = default;
};

// How a frame of an animation moves the parts of a pet, in units.
struct PetPose {
    View view = View::Front;
    int legs = 4;               // which are seen: two when it sits, none when it lies
    float left = 0, right = 0;  // how high a pair of legs is lifted
    float body = 0, head = 0;   // how far they sink; the body takes the head along
    float turn = 0;             // the whole pet, in degrees
    bool wag = false;           // the tail swings to the other side
};

// Puts pets together from their parts. Safe to use from several threads.
class PetDrawing {
   public:
    PetDrawing(const Painter& painter, const std::filesystem::path& artFolder);

    Drawing pet(const PetLook& look, const PetPose& pose = {}) const;
    const std::vector<PetPose>& poses() const { return frames; }  // that assets/animations/pet.csv counts

    bool knows(const PetLook& look) const;  // all of its parts

    // The parts alone
    Drawing head(int number, View view) const { return head(heads.at(number), view, false); }
    Drawing body(int number, View view) const { return body(bodies.at(number), bodies.at(number), view); }
    Drawing leg(int number) const { return leg(legs.at(number), legs.at(number)); }
    Drawing tail(int number, View view) const { return tail(tails.at(number), bodies.at(usualFur), view); }
    Drawing wing(int number, View view) const;
    Drawing accessoryAlone(int number, View view) const;

   private:
    // A drawing and its colours; what else a row has is up to the part.
    struct Part {
        std::string drawing, main, second, more;
    };
    struct Accessory {
        std::string drawing, main, second, place;
        float x, y, size;       // pieces made for people are smaller and sit elsewhere
        float left, top, cell;  // the square that a cell shows
    };
    static constexpr int usualFur = 19;

    Drawing head(const Part& part, View view, bool hat) const;

    // A part may take its colours from another one.
    Drawing body(const Part& shape, const Part& fur, View view) const;
    Drawing leg(const Part& shape, const Part& fur) const;
    Drawing tail(const Part& shape, const Part& fur, View view) const;
    std::vector<Part> parts(const std::filesystem::path& file) const;
    struct Worn {
        Drawing behind, neck, head;
    };
    Worn worn(int accessory, View view) const;

    const Painter& painter;
    std::vector<Part> heads, bodies, legs, tails, wings;
    std::vector<Accessory> accessories;
    std::vector<PetPose> frames;
};
