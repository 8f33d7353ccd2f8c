#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <set>

#include "TestFolder.h"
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

struct PlacesTest : testing::Test {
    TestFolder folder;
    std::optional<App> app;
    std::optional<Game> game;

    PlacesTest() {
        setDataFolder(folder.path);
        app.emplace(App::Fixed{});
        game.emplace();
    }
};

// Where one gets on foot
std::set<std::pair<int, int>> groundAround(Cell start) {
    std::set<std::pair<int, int>> reached;
    std::vector<Cell> open{start};
    while (!open.empty()) {
        const Cell cell = open.back();
        open.pop_back();
        if (!isFree(cell, playerWays) || !reached.emplace(cell.x, cell.y).second) continue;
        for (Cell step : {Cell{1, 0}, {-1, 0}, {0, 1}, {0, -1}}) open.push_back({cell.x + step.x, cell.y + step.y});
    }
    return reached;
}

template <class Visit>
void visitShown(const Object& object, const Visit& visit) {
    if (!object.shown()) return;
    visit(object);
    for (auto& child : object.children()) visitShown(*child, visit);
}

bool isStart(const std::string& spot) { return spot.starts_with("Start") || spot == "Pos_Work"; }

void checkGround(const Place& place) {
    std::vector<const Collider*> zones;
    std::vector<const Object*> spots, starts;
    visitShown(place.object(), [&](const Object& one) {
        if (one.tag == "Spot") (isStart(one.name) ? starts : spots).push_back(&one);
        if (auto* zone = one.component<Collider>(); zone && zone->trigger) zones.push_back(zone);
    });
    ASSERT_FALSE(starts.empty()) << "a place needs a start";
    const auto ground = groundAround(Cell::at(starts[0]->worldPosition()));
    auto reached = [&](Vec2 place) { return ground.contains({Cell::at(place).x, Cell::at(place).y}); };

    for (const Object* start : starts) {
        EXPECT_TRUE(reached(start->worldPosition())) << start->name << " is cut off";
        for (const Collider* zone : zones)
            EXPECT_FALSE(zone->area().overlaps({start->worldPosition(), {}, 0.4f}))
                << start->name << " lies in " << zone->object().path();
    }
    for (const Object* spot : spots) EXPECT_TRUE(reached(spot->worldPosition())) << "nobody gets to " << spot->name;
    for (const Collider* zone : zones)
        EXPECT_TRUE(std::ranges::any_of(
            ground,
            [&](auto& cell) { return zone->area().overlaps({{float(cell.first), float(cell.second)}, {}, 0.4f}); }))
            << "nobody gets to " << zone->object().path();
}

// Classrooms look different each year, and a hall holds several rooms: one of them is there at a time.
void checkLooks(const Place& place) {
    std::vector<Object*> looks;
    for (auto& one : place.object().children())
        if (one->name.starts_with("ClassBG") || one->name.starts_with("RoomList")) looks.push_back(one.get());
    if (looks.empty()) checkGround(place);
    for (const Object* look : looks) {
        SCOPED_TRACE(look->name);
        for (Object* one : looks) one->setShown(one == look);
        checkGround(place);
    }
}

TEST_F(PlacesTest, EverythingCanBeReached) {
    for (auto& file : std::filesystem::recursive_directory_iterator("assets/places")) {
        const auto name = std::filesystem::relative(file.path(), "assets/places").replace_extension().string();
        if (file.path().extension() != ".xml" || name == "practice") continue;
        SCOPED_TRACE(name);
        Place& place = hub().MM->obtain(name);
        place.object().show();
        checkLooks(place);
        place.object().destroy();
        app->tick();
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
    EXPECT_EQ(yard.cell("Seat"), (Cell{3, -9}));
    EXPECT_EQ(yard.spots("Seat").size(), 2u);
    EXPECT_EQ(yard.object().find("Seat")->position(), (Vec2{3.5f, -8.5f}));
    EXPECT_THROW(yard.spot("Bed"), std::out_of_range);
    showSeason(yard.object(), 1);
    EXPECT_TRUE(yard.object().find("winter")->shownSelf());
    EXPECT_FALSE(yard.object().find("summer")->shownSelf());
}

}  // namespace
