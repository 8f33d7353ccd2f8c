#pragma once

#include "engine/world/Lookout.h"
#include "figures/ways/PathFinder.h"

class EmtyNPC;
class Hittable;
class isPlayerPet;

// What a part of a place looks like from the front, where things and people stand before one another and before whoever
// is behind them.
class InSight {
   public:
    static constexpr int farthest = 5;  // from what is tapped to where the player stands

    explicit InSight(Vec2 tapped);                  // as far around as the player would go for that
    explicit InSight(Cell cell, float around = 0);  // what may hide somebody who stands there, or so far away

    float hiddenShare(Cell cell) const;  // of somebody who stands there, from 0 to 1
    float hiddenFace(Cell cell) const;   // of their face
    bool isHidden(Cell cell) const;      // too much to stay there
    bool showsHeadOnly(Cell cell) const;
    bool hidesMuch(Cell cell) const;  // a person's legs, or a part of an animal's face

    // Whose picture is in front there, from the shoes to the hat
    EmtyNPC* personAt(Vec2 spot) const;
    Hittable* monsterAt(Vec2 spot) const;
    isPlayerPet* petAt(Vec2 spot) const;
    bool isPlayerAt(Vec2 spot) const;

    const Object* seenAt(Vec2 spot) const;                // but for the player and the bird
    const Lookout::Thing* sceneryAt(Vec2 spot) const;     // but for all that lives
    const Lookout::Thing* whatStaysAt(Vec2 spot) const;   // but for all that comes and goes; townspeople stay
    const Lookout::Thing* whatStandsOn(Cell cell) const;  // of the scenery, also behind what stands before it

   private:
    float hiddenShare(Cell cell, float from, float to, float side, float apart = 0.2f) const;
    const Lookout::Thing* inFrontAt(Vec2 spot, Lookout::Filter wanted) const;
    const Lookout::Thing* at(Vec2 spot, Lookout::Filter wanted) const;

    const Lookout sight;
};
