/*
 * Lays out small maps of colliders and compares the ways found through them, step by step, with
 * strings of arrows. build fills the fixture's scene, findPath is given just two cells and the
 * rules of whoever walks, and drawn turns the result into text. Some tests move, thin out or hide
 * a collider and then ask again. The last one sends a Walker along a path tick by tick and gathers
 * in one string the cells it reaches and how the awaited walk ends.
 */
#include <gtest/gtest.h>

#include "engine/scene/Scene.h"
#include "engine/world/Contacts.h"
#include "figures/ways/Walker.h"

struct PathFinderTest : testing::Test {
    Scene stage;
    Contacts touch;

    // A map of what stands around the middle of the place: # wall, D door, P fence for animals
    void build(const std::vector<std::string>& rows) {
        // Rows are read downwards while y grows upwards, so row 3, column 1 becomes cell (1, -3).
        // The sign is also the object's name, by which find("#") gets hold of it later.
        for (std::size_t y = 0; y < rows.size(); ++y)
            for (std::size_t x = 0; x < rows[y].size(); ++x)
                if (const char sign = rows[y][x]; sign != '.') {
                    Object& object = stage.root().add(std::string(1, sign));
                    object.layer = sign == '#' ? Layer::Wall : sign == 'D' ? Layer::Door : Layer::Petline;
                    object.setPosition({static_cast<float>(x), -static_cast<float>(y)});
                    object.add<Collider>();
                }
    }
    // Writes one sign per step. An empty path reads "none", but a path of a single cell reads "",
    // since it has no step. Diagonals share one sign whichever way they lead.
    static std::string drawn(const Path& path) {
        std::string steps;
        for (std::size_t i = 1; i < path.size(); ++i) {
            const int x = path[i].x - path[i - 1].x, y = path[i].y - path[i - 1].y;
            steps += x && y ? '/' : x ? (x > 0 ? '>' : '<') : y > 0 ? '^' : 'v';
        }
        return path.empty() ? "none" : steps;
    }
};

TEST_F(PathFinderTest, EverybodyIsStoppedByTheirOwnWalls) {
    build({"#####",  //
           "#.D.#",  //
           "#.P.#",  //
           "#...#",  //
           "#####"});
    struct Case {
        const char* who;
        WayRules rules;
        const char* steps;
    };
    // The door at (2, -1) turns the player away, who goes round through the fence below it; the
    // other three walk straight through the door.
    for (auto& [who, rules, steps] : {Case{"player", playerWays, "v>>^"},
                                      {"dog", animalWays, ">>"},
                                      {"baker", townspersonWays, ">>"},
                                      {"bird", birdWays, ">>"}})
        EXPECT_EQ(drawn(findPath({1, -1}, {3, -1}, rules)), steps) << who;
    EXPECT_EQ(drawn(findPath({1, -1}, {1, -1}, playerWays)), "");
    EXPECT_EQ(drawn(findPath({1, -1}, {2, -1}, playerWays)), "none");
    EXPECT_EQ(drawn(findPath({1, -1}, {9, 9}, playerWays)), "none");
    EXPECT_EQ(drawn(findPath({1, -1}, {99, 0}, birdWays)), "none");
}

// With several shortest ways the rules decide: players go up first, townspeople sideways first.
// For 3 across and 2 up a bird spends both diagonals before its straight step.
TEST_F(PathFinderTest, EqualWaysAreChosenByTheOrderOfTheSteps) {
    EXPECT_EQ(drawn(findPath({0, 0}, {2, 2}, playerWays)), "^^>>");
    EXPECT_EQ(drawn(findPath({0, 0}, {2, 2}, townspersonWays)), ">>^^");
    EXPECT_EQ(drawn(findPath({0, 0}, {3, 2}, birdWays)), "//>");
}

TEST_F(PathFinderTest, DiagonalStepsPassCornersAsTheyAreAllowedTo) {
    build({".#",  //
           ".."});
    WayRules rules{.diagonals = WayRules::Diagonals::PastCorners};
    // The wall at (1, 0) touches the corner that this step cuts. PastCorners lets it by, InTheOpen
    // makes two straight steps of it.
    EXPECT_EQ(drawn(findPath({0, 0}, {1, -1}, rules)), "/");
    rules.diagonals = WayRules::Diagonals::InTheOpen;
    EXPECT_EQ(drawn(findPath({0, 0}, {1, -1}, rules)), "v>");
}

TEST_F(PathFinderTest, ThinWallsStandBetweenCellsAndBedsAreNoWay) {
    build({"#"});
    Object& thing = *stage.root().find("#");
    auto& ground = thing.get<Collider>();
    // Now the wall stands on the border of two cells and covers the middle of neither, so both can
    // be stood on and just the step between them is barred.
    thing.setPosition({0.5f, 0});
    ground.size = {0.1f, 1};
    EXPECT_EQ(drawn(findPath({0, 0}, {1, 0}, playerWays)), "^>v");
    EXPECT_EQ(drawn(findPath({1, 0}, {0, 0}, animalWays)), "^<v");
    thing.setPosition({0, -0.5f});
    ground.size = {1, 0.1f};
    EXPECT_EQ(drawn(findPath({0, 0}, {0, -1}, playerWays)), ">v<");

    thing.setPosition({1, 0});
    ground.size = {1, 1};
    // A trigger may be where a way ends or begins, but the way to a cell behind it leads around
    // it.
    ground.trigger = true;
    EXPECT_EQ(drawn(findPath({0, 0}, {1, 0}, playerWays)), ">") << "to bed";
    EXPECT_EQ(drawn(findPath({1, 0}, {2, 0}, playerWays)), ">") << "and out of it";
    EXPECT_EQ(drawn(findPath({0, 0}, {2, 0}, animalWays)), "^>>v");
}

TEST_F(PathFinderTest, FollowsWhatIsShown) {
    build({"#"});
    EXPECT_EQ(drawn(findPath({-1, 0}, {1, 0}, playerWays)), "^>>v");
    // Nothing may be remembered from the search before: the same question gets another answer as
    // soon as the wall has moved or is hidden.
    stage.root().find("#")->setPosition({0, 1});
    EXPECT_EQ(drawn(findPath({-1, 0}, {1, 0}, playerWays)), ">>");
    EXPECT_FALSE(isFree({0, 1}, playerWays));
    stage.root().find("#")->hide();
    EXPECT_TRUE(isFree({0, 1}, playerWays));
    EXPECT_FALSE(isFree({34, 0}, playerWays));
    EXPECT_TRUE(isFree({34, 0}, animalWays));
}

// Rounding halves upwards would give 1 for 0.5 and -2 for -2.5; to the even number they become 0
// and -2.
TEST(Cell, HalvesGoToTheEvenNumber) {
    EXPECT_EQ(Cell::at({0.5f, 1.5f}), (Cell{0, 2}));
    EXPECT_EQ(Cell::at({-0.5f, -2.5f}), (Cell{0, -2}));
}

TEST_F(PathFinderTest, AWalkTakesItsTimeAndWhoeverAwaitsItHearsOfAStop) {
    Walker& walker = stage.root().add("Ann").add<Walker>();
    std::string cells;
    walker.onCell = [&](int reached) { cells += std::to_string(reached); };
    walker.speed = 4;
    Object& ann = walker.object();
    struct Trip {
        // The path is taken by value so that the coroutine owns it while it waits. The walker and
        // the string are references and have to outlive the walk.
        static Routine go(Walker& walker, Path path, std::string& cells) {
            cells += co_await walker.walk(std::move(path)) ? " there" : " stopped";
        }
    };
    ann.start(Trip::go(walker, {{0, 0}, {1, 0}, {1, -1}, {2, -1}}, cells));
    // Two cells in 30 ticks make 15 ticks a cell, so the tolerance of 0.07 is just over one tick's
    // way. Nine more ticks lead to about x = 1.6, which standOnCell settles on 2.
    for (int tick = 0; tick < 30; ++tick) stage.tick();
    EXPECT_NEAR(ann.position().x, 1, 0.07);
    EXPECT_NEAR(ann.position().y, -1, 0.07);
    for (int tick = 0; tick < 9; ++tick) stage.tick();
    walker.stop();
    stage.tick();
    EXPECT_EQ(cells, "12 stopped");
    walker.standOnCell();
    EXPECT_EQ(ann.position(), (Vec2{2, -1}));

    // A second walk takes the place of the first.
    ann.start(Trip::go(walker, {{2, -1}, {3, -1}}, cells));
    // Both routines use one Walker, so starting this walk ends the other, whose await then yields
    // false and writes " stopped" before the new walk reports its cell.
    ann.start(Trip::go(walker, {{2, -1}, {2, 0}}, cells));
    for (int tick = 0; tick < 20; ++tick) stage.tick();
    EXPECT_EQ(cells, "12 stopped stopped1 there");
    EXPECT_EQ(ann.position(), (Vec2{2, 0}));
}
