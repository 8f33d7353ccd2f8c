#pragma once

#include <optional>

#include "figures/ways/PathFinder.h"

// Takes its figure along a path, cell by cell.
//     if (co_await walker->walk(findPath(walker->cell(), {3, -2}, playerWays))) sitDown();
class Walker : public Component {
   public:
    float speed = 5;  // cells a second
    Vec2 offset;      // of the figure from the middle of its cell: a bird flies above it

    std::function<void(Vec2 way)> onStep = [](Vec2) {};    // each tick, with what is left to the next cell
    std::function<void(int reached)> onCell = [](int) {};  // with the index in the path

    Cell cell() const { return Cell::at(object().worldPosition() - offset); }
    std::optional<Cell> goal() const { return heading; }  // while it walks
    void standOnCell() { object().setWorldPosition(cell().middle() + offset); }

    // For scenes, which count on it: that there is none is an error.
    Path wayTo(Cell target, const WayRules& rules) const;

    // Tells whether the figure came to the end of the path. A stop, another walk, hiding or destroying the figure
    // ends it before.
    RoutineOf<bool> walk(Path path);
    void stop();

    void hidden() override { stop(); }

   private:
    bool goTowards(Vec2 goal, float& left);

    int walks = 0;
    std::optional<Cell> heading;
};
