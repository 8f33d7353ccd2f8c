#pragma once

#include <vector>

#include "figures/ways/PathFinder.h"

class Object;

// Whoever is about, where they stand and where they are going
class Company {
   public:
    using Kind = bool (*)(const Object&);
    static bool isPerson(const Object& one);
    static bool isAnybody(const Object& one);       // that can walk
    static bool isSomebodyElse(const Object& one);  // than the player

    static Vec2 placeOf(const Object& one);  // where it stands, or is going to

    explicit Company(const Object* butFor, Kind kind = isAnybody);

    // With whoever stands there. Right behind one of them one's feet are hidden, right before one it is their body.
    enum Trouble { None, Behind, Before, OnTheirPlace };
    Trouble troubleAt(Cell cell) const;
    bool isBy(Cell cell) const { return troubleAt(cell) != None; }

   private:
    std::vector<Vec2> places;
};
