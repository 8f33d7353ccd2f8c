#pragma once

#include "engine/world/Lookout.h"
#include "figures/ways/PathFinder.h"

class EmtyNPC;
class Hittable;

// What a part of a place looks like from the front, where things and people stand before one another and before whoever
// is behind them.
class InSight {
   public:
    explicit InSight(Vec2 tapped);                  // as far around as the player would go for that
    explicit InSight(Cell cell, float around = 0);  // what may hide somebody who stands there, or so far away

    float hiddenShare(Cell cell) const;  // of somebody who stands there, from 0 to 1
    bool isHidden(Cell cell) const;      // too much to stay there
    bool showsHeadOnly(Cell cell) const;
    bool hidesAnimal(Cell cell) const;  // half as tall as a person

    // Whose picture is in front there, from the shoes to the hat
    EmtyNPC* personAt(Vec2 spot) const;
    Hittable* monsterAt(Vec2 spot) const;

    // Where the player goes for a tap on that spot: to its cell, or up to the thing that is drawn there. Nobody stands
    // in a bench, or out of sight behind a house.
    Cell standpointFor(Vec2 tapped) const;

   private:
    float hiddenShare(Cell cell, float from, float to) const;
    const Object* seenAt(Vec2 spot) const;
    std::optional<Cell> findAt(Vec2 spot) const;
    Vec2 meantBy(Vec2 tapped) const;

    // What a tap is for
    struct Wish {
        Vec2 foot;                              // of the thing, or the tap itself
        const Lookout::Thing* thing = nullptr;  // that stands there, if one does
        bool isMeant = false;                   // and not just the nearest place to it
        bool isSmall = false, indoors = false;

        bool isHiddenFrom(Cell goal) const;
    };
    Wish wishOf(Vec2 tapped) const;
    bool isSmall(const Lookout::Thing& thing, Vec2 spot) const;
    float costOf(Cell goal, const Wish& wish) const;
    float costOfHiding(Cell goal, const Wish& wish) const;
    std::vector<std::pair<float, Cell>> cellsAround(const Wish& wish) const;
    std::optional<Cell> placeFor(const Wish& wish) const;

    const Lookout sight;
};

// Where the player meets somebody: beside them, or from so far before them that nobody hides the other; from behind
// only where no other way leads.
Cell placeBeside(const Collider& body);
