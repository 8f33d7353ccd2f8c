#pragma once

#include <optional>

#include "engine/drawing/SceneDrawing.h"
#include "figures/ways/PathFinder.h"

class Tappable;
class Walker;

// What somebody means who taps a spot of the world: the foremost picture there, but for those of the player and the
// bird. Right beside something that answers, that is meant.
class Tapped {
   public:
    explicit Tapped(Vec2 spot);

    const Tappable* answers() const;  // whose picture it is, or for whom something else is drawn there
    template <class Kind>
    Kind* owner() const {
        for (const Object* one = thing(); one; one = one->parent())
            if (auto* found = one->component<Kind>()) return found;
        return nullptr;
    }
    Cell standpoint() const;  // where the player goes for it

   private:
    const Object* thing() const;

    Vec2 spot, foot;  // of what stands there
    std::optional<WorldPart> seen;
};
bool isPlayerAt(Vec2 spot);  // and nothing else that answers is before them

inline Cell standpointFor(Vec2 tapped) { return Tapped(tapped).standpoint(); }
Cell placeBeside(const Walker& somebody);  // to meet them
bool isTaken(Cell cell);                   // somebody stands there, or something happens to whoever does
