/*
 * Checks that the cells used by scenes exist as walkable ground in the places where the scenes
 * play. A table lists place, look and cells; for each entry the place is built, its looks are
 * hidden, the wanted one is shown and the cells are tested for being free and for being connected.
 * This catches a changed map that would leave a person standing in a wall or without a way to go.
 */
#include "GameTest.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

// Where scenes put people, or send them
struct Stage {
    // The name under which the MapManager builds the place.
    const char* place;
    const char* look;  // one of several that the place has, or one of its rooms
    // The first cell is the start from which a way to the others is sought, so cells that cannot
    // reach one another belong in separate entries.
    std::vector<Cell> cells;
};

// A place and look may appear more than once, as with Job/Job0, when groups of cells need no way
// between them. An empty look means the place with its looks hidden. The look is compared as the
// beginning of a name, so RoomList also covers a part called RoomList0. When a scene gets a new
// position, its cell belongs here too.
const std::vector<Stage> stages{
    {"10000_Village",
     "",
     {{6, -16}, {7, -16}, {7, -15}, {6, -15}, {5, -15}, {21, -15}, {22, -16}, {16, -17}, {13, -16}}},
    {"10000_Village", "Inside_fastfood", {{-7, -9}, {-8, -9}}},
    {"10000_Village", "Inside_cafe", {{9, -1}, {8, -1}, {6, -14}, {14, -4}, {24, -4}, {25, -4}, {28, -4}}},
    {"10000_Village", "Inside_petcenter", {{22, -12}, {22, -14}, {23, -14}}},
    {"10000_Village", "Inside_CVS", {{1, -6}, {0, -2}, {1, -2}}},
    {"10000_Village", "Inside_Jewely", {{3, -12}, {2, -12}}},
    {"10000_Village", "Inside_studycafe", {{11, -12}, {10, -12}}},
    {"10000_Village", "Inside_Gym", {{11, -11}, {10, -11}, {10, -10}, {11, -10}, {12, -10}}},
    {"10000_Village", "Inside_Acade", {{15, -12}, {15, -13}, {15, -14}}},
    {"20000_University", "ObjClassInside0", {{-24, 3}, {-25, 3}, {-23, 4}}},
    {"20000_University", "ObjMonthEvent2", {{-3, 5}, {-5, 4}, {-9, 3}, {-8, 3}, {-7, 3}, {-1, 3}, {0, 3}, {1, 3}}},
    {"20000_University",
     "",
     {{-4, 6}, {-5, 6}, {-7, 5}, {-7, 1}, {-2, 1}, {-3, 6}, {-5, 2}, {-4, 3}, {-3, 2}, {-13, 6}}},
    {"20000_University",
     "",
     {{-12, 13}, {-4, 9}, {-5, 6}, {-2, 5}, {-3, -9}, {-5, -9}, {-15, -4}, {-16, -4}, {-17, -4}}},
    {"20000_University", "", {{-22, -9}, {-23, -9}, {-22, -11}, {-22, -12}, {-22, -14}, {-21, -9}, {-24, -5}}},
    {"30000_ChickenHome", "", {{1, -2}, {2, 0}, {1, -1}, {-1, -10}}},
    {"30001_Home", "", {{3, -10}, {3, -20}, {-3, 4}}},
    {"30004_Road", "", {{13, -6}, {11, -8}}},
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

// Collects the interchangeable parts of a place and tests the cells of one entry against whatever
// ground is shown at that moment. The caller therefore has to arrange the looks before check is
// called.
struct ScenesInRoomsTest : GameTest {
    // Of these a place shows one at a time.
    static std::vector<Object*> looksOf(Object& place) {
        // Only direct children are searched. The pointers are borrowed from the place and end with
        // it, so they must not be used after destroy.
        std::vector<Object*> looks;
        for (auto& part : place.children())
            for (const char* name : {"ClassBG", "RoomList", "_Roof", "Inside_", "ObjClassInside", "ObjMonthEvent"})
                if (part->name.starts_with(name)) looks.push_back(part.get());
        return looks;
    }
    static void check(const Stage& stage) {
        for (Cell cell : stage.cells) {
            // The player's ways decide whether a cell is free, while the path is searched with
            // those of the townspeople; a cell has to satisfy both.
            EXPECT_TRUE(isFree(cell, playerWays)) << stage.place << " " << cell.x << ", " << cell.y;
            // The first cell is also tested against itself, so a path from a cell to itself must
            // not count as empty.
            EXPECT_FALSE(findPath(stage.cells.front(), cell, townspersonWays).empty())
                << stage.place << ": no way to " << cell.x << ", " << cell.y;
        }
    }
};

TEST_F(ScenesInRoomsTest, HaveTheGroundThatTheyNeed) {
    for (const Stage& stage : stages) {
        // Built anew for each entry, even when the entry before used the same place, so nothing
        // carries over.
        Object& place = hub().MM->obtain(stage.place)->object();
        // Shown before the looks are sorted out, since the ground of the place itself has to count
        // in the checks as well.
        place.show();
        const std::vector<Object*> looks = looksOf(place);
        // Whatever look the place would start with is hidden, so that its ground cannot help or
        // block the cells of another.
        for (Object* look : looks) look->hide();
        // An entry without a look is tested here, while the looks are hidden; the loop below then
        // passes over every part.
        if (!*stage.look) check(stage);
        for (Object* look : looks) {
            if (!*stage.look || !look->name.starts_with(stage.look)) continue;
            // The real name is added to failures, because several parts can match one entry.
            SCOPED_TRACE(look->name);
            look->show();
            check(stage);
            // Hidden again before the next match, otherwise two looks would lie over each other.
            look->hide();
        }
        // Must come last: it ends the place and with it the looks, and clears the ground for the
        // next entry.
        place.destroy();
    }
}

}  // namespace
