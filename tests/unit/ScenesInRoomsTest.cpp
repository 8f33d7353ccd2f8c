/*
 * Checks that the cells used by scenes inside rooms can be stood on and walked to. Each stage
 * names a place, a look and its cells; the test loads the place, shows one fitting look at a time
 * and hands the stage to the fixture's check. A place without looks is checked once as it is.
 * Freedom and paths are asked of the world without naming a look, which is why only one may be
 * visible during a check.
 */
#include "GameTest.h"
#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "world/MapManager.h"
#include "world/Place.h"

namespace {

// Where the scenes of jobs, lectures and the graduation put people, or send them
struct Stage {
    const char* place;
    // Compared with the beginning of a name: "ClassBG" runs through all the classroom looks of a
    // place, "ClassBG2" picks a single one, and an empty string fits any.
    const char* look;  // one of several that the place has
    // The first cell is where the paths to the others begin, so its position in the list matters.
    std::vector<Cell> cells;
};

const std::vector<Stage> stages{
    {"Job/Job0", "", {{2, 0}, {3, 0}, {4, 0}, {5, 0}, {1, 0}, {4, -2}, {3, -2}, {2, -2}, {1, -2}, {1, -3}, {1, -5}}},
    {"Job/Job0", "", {{4, -3}, {5, -3}, {4, -5}}},  // where the couples meet
    {"Job/Job3", "", {{4, 0}, {2, 0}, {3, 0}, {0, -5}, {8, -5}, {4, -5}, {3, -5}, {4, -3}}},
    {"Job/Job6", "", {{4, 1}, {1, 1}, {3, 1}, {3, -2}, {4, -2}}},
    {"5000_Class_H", "ClassBG", {{4, -4}, {3, -4}, {2, -4}, {5, 0}}},
    {"5001_Class_E", "ClassBG", {{5, 1}, {4, 1}, {5, -2}, {4, -1}, {3, -2}, {1, -3}, {4, -2}}},
    {"5002_Class_A", "ClassBG0", {{5, 0}, {4, 0}}},
    {"5002_Class_A", "ClassBG1", {{5, 0}, {4, 0}, {5, -4}}},
    {"5002_Class_A", "ClassBG2", {{-1, 1}, {-5, 0}, {-4, -2}}},
    {"5002_Class_A", "ClassBG3", {{5, 0}, {-5, 0}, {-4, -2}, {-3, -5}, {-3, -1}}},
    {"5002_Class_A", "_Roof", {{-4, 2}, {-5, 2}}},  // lunch on the roof
    {"5003_Class_L", "ClassBG", {{4, -4}, {3, -4}, {6, -4}, {5, 0}, {3, 0}}},
    {"5004_Exam", "RoomList", {{6, 0}}},
    {"5004_Exam", "RoomList0", {{4, -2}}},
    {"5000_Class_H", "_Roof", {{2, -9}, {0, -9}, {4, -9}, {2, -12}, {-1, -12}, {5, -12}, {3, -12}, {1, -12}}},
    {"5001_Class_E", "_Roof", {{11, -6}, {9, -6}, {13, -6}, {11, -9}, {8, -9}, {14, -9}}},
    {"5002_Class_A", "_Roof", {{9, -10}, {7, -10}, {11, -10}, {9, -13}, {6, -13}, {12, -13}}},
    {"5003_Class_L", "_Roof", {{3, -9}, {1, -9}, {5, -9}, {3, -12}, {0, -12}, {6, -12}}},
};

struct ScenesInRoomsTest : GameTest {
    void check(const Stage& stage) {
        for (Cell cell : stage.cells) {
            // Two different sets of ways: the cell must be free for the player, and a townsperson
            // must find a path to it. The first cell is also asked for a path to itself, which
            // must not come out empty.
            EXPECT_TRUE(isFree(cell, playerWays)) << stage.place << " " << cell.x << ", " << cell.y;
            EXPECT_FALSE(findPath(stage.cells.front(), cell, townspersonWays).empty())
                << stage.place << ": no way to " << cell.x << ", " << cell.y;
        }
    }
};

TEST_F(ScenesInRoomsTest, HaveTheGroundThatTheyNeed) {
    for (const Stage& stage : stages) {
        Object& place = hub().MM->obtain(stage.place).object();
        place.show();
        std::vector<Object*> looks;
        for (auto& one : place.children())
            if (one->name.starts_with("ClassBG") || one->name.starts_with("RoomList") || one->name == "_Roof")
                looks.push_back(one.get());
        if (looks.empty()) check(stage);
        for (const Object* look : looks) {
            if (!look->name.starts_with(stage.look)) continue;
            SCOPED_TRACE(look->name);
            // The roof counts as a look too, so it is hidden while a classroom is checked and the
            // other way round.
            for (Object* one : looks) one->setShown(one == look);
            check(stage);
        }
        // The next stage may use the same place, and the looks switched here should not carry over
        // to it.
        place.destroy();
    }
}

}  // namespace
