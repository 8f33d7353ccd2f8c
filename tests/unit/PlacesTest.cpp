/*
 * Loads the places of the game and walks over them cell by cell, to prove that people can get
 * where the game needs them. A flood fill from a start gives the reachable ground; the spots and
 * trigger zones that are shown, or the cells listed for scenes, are then compared with it. What is
 * shown decides what is checked, so the tests switch looks and rooms on and off before they
 * measure. The last test reads a small place of its own and fixes how coordinates in a file turn
 * into cells and positions.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <set>

#include "GameTest.h"
#include "engine/App.h"
#include "engine/Collider.h"
#include "engine/DataFolder.h"
#include "engine/Templates.h"
#include "engine/WorldTags.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "world/MapManager.h"
#include "world/Place.h"

namespace {

using PlacesTest = GameTest;

// Where one gets on foot
std::set<std::pair<int, int>> groundAround(Cell start) {
    // A fill with a stack: each free cell puts its four neighbours on it, diagonals excluded, and
    // a cell that was reached before is dropped. It ends only where blocked cells enclose the
    // ground. A start that is blocked itself gives an empty set.
    std::set<std::pair<int, int>> reached;
    std::vector<Cell> open{start};
    while (!open.empty()) {
        const Cell cell = open.back();
        open.pop_back();
        // The test for freedom comes first, so that a blocked cell never gets into the result.
        if (!isFree(cell, playerWays) || !reached.emplace(cell.x, cell.y).second) continue;
        for (Cell step : {Cell{1, 0}, {-1, 0}, {0, 1}, {0, -1}}) open.push_back({cell.x + step.x, cell.y + step.y});
    }
    return reached;
}

template <class Visit>
void visitShown(const Object& object, const Visit& visit) {
    // A hidden object cuts off its whole subtree, so nothing inside a look or room that is
    // switched off is visited.
    if (!object.shown()) return;
    visit(object);
    for (auto& child : object.children()) visitShown(*child, visit);
}

bool isStart(const Object& spot) { return spot.name.starts_with("Start") || spot.name == "Pos_Work"; }

// What one meets in a part of a place: whoever starts there gets to all its spots and zones, and stands in none.
void checkGround(const Object& part, Vec2 start) {
    // Both lists are gathered before anything is compared, as each start spot is held against all
    // the zones. Only triggers that can be touched and lie on the default layer count as zones.
    std::vector<const Collider*> zones;
    std::vector<const Object*> spots;
    visitShown(part, [&](const Object& one) {
        if (one.tag == "Spot") spots.push_back(&one);
        if (auto* zone = one.component<Collider>();
            zone && zone->trigger && zone->touchable && one.layer == Layer::Default)
            zones.push_back(zone);
    });
    const auto ground = groundAround(Cell::at(start));
    for (const Object* spot : spots) {
        const Vec2 at = spot->worldPosition();
        // Start_Outside is excused from being reachable, but as a start it still must not lie in a
        // zone.
        EXPECT_TRUE(spot->name == "Start_Outside" || ground.contains({Cell::at(at).x, Cell::at(at).y}))
            << "nobody gets to " << spot->name << " at " << at.x << " " << at.y;
        // Somebody who starts inside a zone would be touching it from the first moment. Other
        // spots may lie in one.
        for (const Collider* zone : zones)
            EXPECT_FALSE(isStart(*spot) && zone->area().overlaps({at, {}, 0.4f}))
                << spot->name << " lies in " << zone->object().path();
    }
    // A single reached cell that overlaps the zone is enough.
    for (const Collider* zone : zones)
        EXPECT_TRUE(std::ranges::any_of(
            ground,
            [&](auto& cell) { return zone->area().overlaps({{float(cell.first), float(cell.second)}, {}, 0.4f}); }))
            << "nobody gets to the zone at " << zone->area().middle.x << " " << zone->area().middle.y;
}

Vec2 startOf(const Place& place) {
    const Object* start = nullptr;
    // The first shown start in tree order wins, parents before children. A start in a hidden look
    // is passed over, so the answer changes with what is shown.
    visitShown(place.object(), [&](const Object& one) {
        if (one.tag == "Spot" && isStart(one) && !start) start = &one;
    });
    EXPECT_TRUE(start) << "a place needs a start";
    // The expectation above does not end the test, so a place without a start goes on from the
    // origin.
    return start ? start->worldPosition() : Vec2{};
}

std::vector<Object*> partsOf(const Place& place, std::string_view names) {
    std::vector<Object*> parts;
    // Only direct children are taken, and by the beginning of their name: "ClassBG" finds ClassBG0
    // as well as ClassBG3.
    for (auto& one : place.object().children())
        if (one->name.starts_with(names)) parts.push_back(one.get());
    return parts;
}

// Classrooms look different each year, a hall holds several rooms, and houses are open one at a time.
void checkPlace(const Place& place) {
    auto looks = partsOf(place, "ClassBG");
    if (looks.empty()) looks = partsOf(place, "RoomList");
    for (const Object* look : looks) {
        SCOPED_TRACE(look->name);
        // One look is shown and its siblings are hidden, as their walls and spots would otherwise
        // mix. The start is looked up anew for each look, because it may belong to the look
        // itself.
        for (Object* one : looks) one->setShown(one == look);
        checkGround(place.object(), startOf(place));
    }
    if (looks.empty()) checkGround(place.object(), startOf(place));
    // Here the spots and zones of the room alone are checked, while the fill runs over whatever
    // ground is there. The room is hidden again before the next one opens.
    for (Object* room : partsOf(place, "Inside_")) {
        SCOPED_TRACE(room->name);
        room->show();
        // A room without a start of its own is entered from the start of the place.
        const Object* inside = room->find("Start_Inside");
        checkGround(*room, inside ? inside->worldPosition() : startOf(place));
        room->hide();
    }
}

TEST_F(PlacesTest, EverythingCanBeReached) {
    for (auto& file : std::filesystem::recursive_directory_iterator("assets/places")) {
        const auto name = std::filesystem::relative(file.path(), "assets/places").replace_extension().string();
        if (file.path().extension() != ".xml" || name == "practice") continue;
        SCOPED_TRACE(name);
        Place& place = hub().MM->obtain(name);
        place.object().show();
        checkPlace(place);
        // The place is taken down and a tick passes before the next one is loaded, since isFree
        // asks about a cell of the world and not of a certain place.
        place.object().destroy();
        app->tick();
    }
}

// Dates, jobs and lectures put people on these cells and send them from one to the next.
struct Staging {
    // An empty room means that the place is used as it stands, with no room to open.
    const char *place, *room;
    // The first cell is where the fill begins; the others must be connected to it.
    std::vector<Cell> cells;
};
// A place may have several rows. Cells need a way to each other only within their row.
const std::vector<Staging> stagings{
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
};

TEST_F(PlacesTest, ScenesFindTheirCellsFree) {
    for (auto& [name, room, cells] : stagings) {
        SCOPED_TRACE(std::string(name) + " " + room);
        Object& place = hub().MM->obtain(name).object();
        place.show();
        if (*room) place.find(room)->show();
        // If the first cell is blocked, the ground is empty and every cell of the row fails, not
        // just that one.
        const auto ground = groundAround(cells[0]);
        for (Cell cell : cells) EXPECT_TRUE(ground.contains({cell.x, cell.y})) << cell.x << " " << cell.y;
        if (*room) place.find(room)->hide();
        place.hide();
    }
}

TEST_F(PlacesTest, FilesCountCellsAndScriptsCorners) {
    std::ofstream(folder.path / "Yard.xml") << R"(
        <place>
            <spot id="Seat" x="3" y="-9"/>
            <place><spot id="Seat" x="4" y="-9"/></place>
            <place id="winter"/>
            <place id="summer"/>
        </place>)";
    Templates made({folder.path});
    registerWorldTags(made);
    Place& yard = hub().MM->obtain("Yard");
    // The file's x and y name a cell, and the object stands in its middle: cell 3, -9 becomes
    // position 3.5, -8.5. Of two spots with the same name, cell gives the outer one, while spots
    // also counts the one in the nested place.
    EXPECT_EQ(yard.cell("Seat"), (Cell{3, -9}));
    EXPECT_EQ(yard.spots("Seat").size(), 2u);
    EXPECT_EQ(yard.object().find("Seat")->position(), (Vec2{3.5f, -8.5f}));
    EXPECT_THROW(yard.spot("Bed"), std::out_of_range);
    // Season 1 leaves winter shown and hides summer.
    showSeason(yard.object(), 1);
    EXPECT_TRUE(yard.object().find("winter")->shownSelf());
    EXPECT_FALSE(yard.object().find("summer")->shownSelf());
}

}  // namespace
