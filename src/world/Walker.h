#pragma once

#include "world/PathFinder.h"

// Takes its figure along a path, cell by cell. Whoever awaits the walk can stop it at any point.
//     co_await walker->walk(findPath(walker->cell(), {3, -2}, playerWays));
class Walker : public Component {
   public:
    float speed = 5;  // cells a second
    Vec2 offset;      // of the figure from the middle of its cell: a bird flies above it

    std::function<void(Vec2 way)> onStep = [](Vec2) {};    // each tick, with what is left to the next cell
    std::function<void(int reached)> onCell = [](int) {};  // with the index in the path

    Cell cell() const { return Cell::at(object().worldPosition() - offset); }
    void standOnCell() { object().setWorldPosition(cell().middle() + offset); }

    Routine walk(Path path);

   private:
    bool goTowards(Vec2 goal, float& left);
};
