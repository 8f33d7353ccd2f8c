#pragma once

#include <vector>

#include "engine/world/Collider.h"

// One cell of the ground is one unit; cell (x, y) lies around the point (x, y) of the world.
struct Cell {
    int x = 0, y = 0;

    static Cell at(Vec2 place);  // the nearest one; halves go to the even number
    Vec2 middle() const { return {static_cast<float>(x), static_cast<float>(y)}; }
    bool operator==(const Cell&) const = default;
};
using Path = std::vector<Cell>;

// The ground of every place, both corners included
constexpr Cell firstCell{-32, -24}, lastCell{34, 24};

// How somebody looks for a way
struct WayRules {
    Layers blocking = Layer::Wall;
    bool closedBorder = false;  // nobody walks on the outermost cells

    // In which order neighbours are tried. Of two ways as long as each other, the one found first is taken.
    enum class Order { UpRightDownLeft, RightLeftUpDown, UpDownRightLeft } order = Order::UpRightDownLeft;
    enum class Diagonals { None, PastCorners, InTheOpen } diagonals = Diagonals::None;

    // What to go on from: the cell that promises the shortest way, or a nearer one as long as it promises no longer
    // way. The latter walks less straight, and not always the shortest way.
    enum class Choice { Shortest, Nearest } choice = Choice::Shortest;
};

inline constexpr WayRules playerWays{.blocking = {Layer::Wall, Layer::Door}, .closedBorder = true};
inline constexpr WayRules animalWays{.blocking = {Layer::Wall, Layer::Petline}};
inline constexpr WayRules townspersonWays{.order = WayRules::Order::RightLeftUpDown,
                                          .choice = WayRules::Choice::Nearest};
inline constexpr WayRules birdWays{
    .blocking = {}, .diagonals = WayRules::Diagonals::InTheOpen, .choice = WayRules::Choice::Nearest};

// From the first cell to the last, both included; empty when there is no way. Walls count as they are shown now.
Path findPath(Cell from, Cell to, const WayRules& rules);
bool isFree(Cell cell, const WayRules& rules);

// How long the ways from one cell are, for whoever compares several goals
class WaysFrom {
   public:
    WaysFrom(Cell start, const WayRules& rules);
    std::size_t lengthTo(Cell cell) const;  // in cells, as `findPath` has them
    std::vector<Cell> cells() const;        // all that a way leads to

   private:
    std::vector<int> parents;
};
