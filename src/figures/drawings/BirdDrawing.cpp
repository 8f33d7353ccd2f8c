/*
 * Puts birds together from painted layers, coloured by a row of looks.csv. portrait() gives the
 * front view; frame() takes wing, lift and side from the motion table and passes the result
 * through withRoom(), so that what reaches over the edge has space. Both add what the bird wears
 * through on().
 */
#include "figures/drawings/BirdDrawing.h"

#include "data/texts/Csv.h"

namespace {

struct Frame {
    std::string_view wing;
    // In canvas units, where y points down: -11 is the top of the hop, and 2 lies below the
    // resting height.
    float lift;
    bool fromBehind = false;
};

// Sitting, four of flight, four of a hop, two of the flight up the screen
constexpr Frame motion[BirdDrawing::frames] = {{"bird/wing-folded", 0},
                                               {"bird/wing-1", 2},
                                               {"bird/wing-2", 0},
                                               {"bird/wing-3", -3},
                                               {"bird/wing-2", -1},
                                               {"bird/wing-folded", 0},
                                               {"bird/wing-2", -5},
                                               {"bird/wing-1", -9},
                                               {"bird/wing-1", -11},
                                               {"bird/wings-up.back", 2, true},
                                               {"bird/wings-down.back", -2, true}};

// Wings and hats reach over the canvas. Below a bird that hops it grows further.
Drawing withRoom(Drawing bird, float lift) {
    constexpr float beside = 6, above = 12, below = 4, highest = -3;
    // A lift moves the bird up by three units at most, and the canvas grows below for the rest. At
    // -11 the bird is placed at 9 and the height grows by 24; at 2 it is placed at 14 and the
    // height grows by 16.
    bird = placed(std::move(bird), beside, above + std::max(lift, highest));
    bird.width += 2 * beside;
    bird.height += above + below + std::max(highest - lift, 0.f);
    return bird;
}

}  // namespace

BirdDrawing::BirdDrawing(const Painter& p, const std::filesystem::path& artFolder) : painter(p) {
    // A look is the position of its row, so the order of the file matters. Column 0 is not read.
    for (auto& c : csvRows(artFolder / "catalogue/birds/looks.csv")) rows.push_back({c[1], c[2], c[3], c[4], c[5]});
}

Drawing BirdDrawing::on(const Row& row, std::string_view layer) const {
    // An empty drawing adds nothing to the sum, so callers need not ask whether the bird wears
    // anything.
    if (row.on.empty()) return {};
    return painter.layer("bird/on/" + row.on + std::string(layer),
                         {row.colour.empty() ? "cloth cream" : row.colour, row.secondColour});
}

Drawing BirdDrawing::portrait(int look) const {
    auto& row = rows.at(look);
    return on(row, ".behind") + painter.layer("bird/body.front", {row.main, row.second}) + on(row, "") +
           on(row, ".face");
}

Drawing BirdDrawing::frame(int look, int number) const {
    auto& row = rows.at(look);
    // The look is checked by at(), but number is not: it must lie from 0 to below
    // BirdDrawing::frames.
    auto& frame = motion[number];
    Drawing bird;
    if (frame.fromBehind) {
        // From behind the order turns round: the .behind part, first in portrait(), comes last
        // here.
        bird = painter.layer(frame.wing, {row.main}) + painter.layer("bird/body.back", {row.main, row.second}) +
               on(row, "") + on(row, ".behind");
    } else {
        // From the side the ball is drawn four units further to the left.
        const auto side = [&](std::string_view part) {
            return placed(painter.layer(part, {row.main, row.second}), 4, 0);
        };
        bird =
            placed(on(row, ".behind"), 0, -1) + side("bird/body.side") + placed(on(row, ""), 0, -1) + side(frame.wing);
        // Feet are added only where the wing is folded, which is when the bird sits and at the
        // start of the hop, frames 0 and 5.
        if (frame.wing == motion[0].wing) bird = side("bird/feet") + bird;
    }
    return withRoom(std::move(bird), frame.lift);
}
