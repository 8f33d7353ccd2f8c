/*
 * Tests the places of the world: that their ground, zones, people and signs can be reached and
 * seen, and that travel, visitors, houses, windows and place files behave. The large test builds
 * each place file in turn and passes it to checkPlace, which hands it on to the smaller checks.
 * Those rest on groundAround, the set of cells one can walk to from the start. What is shown at
 * that moment decides the result, so parts are shown and hidden in a fixed order.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <regex>
#include <set>

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/pictures/Catalogue.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/SafeFiles.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Contacts.h"
#include "engine/world/Lookout.h"
#include "engine/world/Sprite.h"
#include "engine/world/TileMap.h"
#include "engine/world/WorldTags.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "npc/TownLooks.h"
#include "pets/walking/PetDummy.h"
#include "ui/dialogs/TalkNotice.h"
#include "world/places/GateVisitors.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/ShopRoom.h"
#include "world/scenery/Sign.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Travel.h"

namespace {

using PlacesTest = GameTest;

// Where one gets on foot
std::set<std::pair<int, int>> groundAround(Cell start) {
    std::set<std::pair<int, int>> reached;
    const WaysFrom ways(start, playerWays);
    // A blocked start gives an empty set, so whatever is looked up in it afterwards is reported as
    // out of reach.
    if (!isFree(start, playerWays)) return reached;
    for (int y = firstCell.y; y <= lastCell.y; ++y)
        for (int x = firstCell.x; x <= lastCell.x; ++x)
            if (ways.lengthTo({x, y})) reached.emplace(x, y);
    return reached;
}

template <class Visit>
void visitShown(const Object& object, const Visit& visit) {
    // A hidden object ends the descent, so its children aren't visited even if they are shown
    // themselves. Parents come before their children.
    if (!object.shown()) return;
    visit(object);
    for (auto& child : object.children()) visitShown(*child, visit);
}

bool isStart(const Object& spot) { return spot.name.starts_with("Start") || spot.name == "Pos_Work"; }

// Visitors belong to the gate, and Uncle Bo has a zone: met as people, they would open the wrong counter.
bool hasRole(const EmtyNPC& person) {
    // A range over the numbers of the shopkeepers, both ends included. It relies on Lottery coming
    // before Cafe with nobody but shopkeepers in between.
    const bool shop = person.DummyNPCNum >= Shopkeeper::Lottery && person.DummyNPCNum <= Shopkeeper::Cafe;
    const bool parent = person.object().name == "_npcMom" || person.object().name == "_npcDad";
    return shop || parent || person.NPCNum >= Friend::Nora || person.InstNPCNum >= 0;
}

// What one meets in a part of a place: whoever starts there gets to all its spots, zones and people, and stands in
// none.
void checkGround(const Object& part, Vec2 start) {
    std::vector<const Collider*> zones;
    std::vector<const Object*> spots;
    visitShown(part, [&](const Object& one) {
        if (one.tag == "Spot") spots.push_back(&one);
        // Counts triggers that can be touched and lie on one of two layers. Zones on other layers
        // are passed over.
        if (auto* zone = one.component<Collider>();
            zone && zone->trigger && zone->touchable && (one.layer == Layer::Default || one.layer == Layer::Door))
            zones.push_back(zone);
        // People with CollStop set are left out here: they need no role and needn't be within
        // reach.
        if (auto* person = one.component<EmtyNPC>(); person && person->myCollider->touchable && !person->CollStop) {
            EXPECT_TRUE(hasRole(*person)) << one.path() << " has nothing to say: it should be mute";
            zones.push_back(person->myCollider.get());
        }
    });
    // Worked out once for the whole part, as it searches the ways from the start to all cells.
    const auto ground = groundAround(Cell::at(start));
    for (const Object* spot : spots) {
        const Vec2 at = spot->worldPosition();
        // Start_Outside may lie out of reach, but like the other starts it is still held against
        // the zones below.
        EXPECT_TRUE(spot->name == "Start_Outside" || ground.contains({Cell::at(at).x, Cell::at(at).y}))
            << "nobody gets to " << spot->name << " at " << at.x << " " << at.y;
        // The spot is given a margin of 0.4, a little less than half a cell. Starting inside a
        // zone would set it off on arrival.
        for (const Collider* zone : zones)
            EXPECT_FALSE(isStart(*spot) && zone->area().overlaps({at, {}, 0.4f}))
                << spot->name << " lies in " << zone->object().path();
    }
    for (const Collider* zone : zones)
        EXPECT_TRUE(std::ranges::any_of(
            ground,
            [&](auto& cell) { return zone->area().overlaps({{float(cell.first), float(cell.second)}, {}, 0.4f}); }))
            << "nobody gets to " << zone->object().name << " at " << zone->area().middle.x << " "
            << zone->area().middle.y;
}

// Whoever sees the floor of a shop between its furniture gets there.
void checkFloor(Object& room, Vec2 start) {
    const Object& map = *room.find("map");
    const auto& tiles = map.get<TileMap>();
    const Vec2 size = tiles.size();
    const auto ground = groundAround(Cell::at(start));
    // Looks at nine points of the cell, 0.3 apart, and asks what is drawn in front there. Eight of
    // them must show floor, so one point may be hidden by the edge of a piece of furniture. A
    // point where nothing is drawn doesn't count as floor.
    const auto isOpen = [&](Vec2 cell) {
        int bare = 0;
        for (const float x : {-0.3f, 0.f, 0.3f})
            for (const float y : {-0.3f, 0.f, 0.3f})
                if (const auto front = seenAt(layer("world"), cell + Vec2{x, y});
                    front && front->level == SortLevel::Floor)
                    ++bare;
        return bare >= 8;
    };
    for (int y = 0; y < size.y; ++y)
        for (int x = 0; x < size.x; ++x) {
            // Tiles count from the corner of the map, cells from the origin of the world, hence
            // the shift by the map's position.
            const Cell cell = Cell::at(map.worldPosition() + Vec2(x, y));
            // Cells that can be reached need no look at the picture. The others fail only if they
            // seem open to the eye.
            if (tiles.sign(x, y) == 'b' && !ground.contains({cell.x, cell.y}))
                EXPECT_FALSE(isOpen(cell.middle())) << "nobody gets to the floor at " << cell.x << " " << cell.y;
        }
}

Vec2 startOf(const Place& place) {
    const Object* start = nullptr;
    visitShown(place.object(), [&](const Object& one) {
        // Keeps the first start in visiting order, so with several of them the order in the place
        // file decides.
        if (one.tag == "Spot" && isStart(one) && !start) start = &one;
    });
    EXPECT_TRUE(start) << "a place needs a start";
    // EXPECT_TRUE doesn't stop the test, so a place without a start goes on from the origin rather
    // than through a null pointer.
    return start ? start->worldPosition() : Vec2{};
}

std::vector<Object*> partsOf(const Place& place, std::string_view names) {
    std::vector<Object*> parts;
    // Looks at direct children only, and takes hidden ones too, since the caller shows them one by
    // one.
    for (auto& one : place.object().children())
        if (one->name.starts_with(names)) parts.push_back(one.get());
    return parts;
}

// Outdoors, on a phone, up to three rows of quick items lie over the left of the foot. Who arrives reads all signs.
void checkSigns(const Place& place) {
    // Places with a RoomControll are left out here. checkGarden does the opposite and looks at
    // nothing else.
    if (place.object().component<RoomControll>()) return;
    // Relative to the start, not to the world: the position of the start is taken off each sign
    // before the comparison.
    constexpr Rect quickItems{{-1.9f, -9.5f}, {9.7f, 5}};
    const Vec2 start = startOf(place);
    visitShown(place.object(), [&](const Object& one) {
        const Sign* sign = one.component<Sign>();
        // The message is put together only when the check fails, and then sign can't be null.
        EXPECT_FALSE(sign && quickItems.contains(one.worldPosition() - start)) << sign->said() << " is covered";
    });
}

// No bush closes off a strip of the garden. A single cell between things may lie out of reach.
void checkGarden(const Place& place) {
    if (!place.object().component<RoomControll>()) return;
    const auto ground = groundAround(Cell::at(startOf(place)));
    // Lost is a cell where one could stand but to which no way leads from the start.
    const auto isLost = [&](int x, int y) { return isFree({x, y}, playerWays) && !ground.contains({x, y}); };
    // Each cell is paired with its next neighbour in x and in y, which covers every pair of
    // adjoining cells once. If 3,4 and 4,4 are both lost, the pair fails at 3,4; a lost cell on
    // its own passes.
    for (int y = -14; y <= 20; ++y)
        for (int x = -20; x <= 20; ++x)
            EXPECT_FALSE(isLost(x, y) && (isLost(x + 1, y) || isLost(x, y + 1))) << "nobody gets to " << x << " " << y;
    const auto groundFloor = HouseShell::storeyAt(startOf(place));
    // With the gate beyond the back of the floor one starts on, the comparison with that back edge
    // below would make no sense.
    if (place.spot("GatePos").y > groundFloor->back) return;  // a cellar
    const std::vector<Rect> rooms = HouseShell::shelters();
    // Ground before the back edge is fine anywhere. Beyond it, a cell must lie within one of the
    // rooms, or the player would walk up the front of the house.
    for (const auto& [x, y] : ground)
        EXPECT_TRUE(y < groundFloor->back ||
                    std::ranges::any_of(
                        rooms, [=](const Rect& room) { return room.contains(Cell{x, y}.middle()); }))
            << "the lawn leads up to the upper storey at " << x << " " << y;
}

// Who turns round in the middle of a way out stays on this side of it.
void checkExits(Vec2 start) {
    const auto ground = groundAround(Cell::at(start));
    // Holds two searches against each other. Where a free neighbour wasn't reached by the ways
    // from the start, findPath must not lead into it from the reached side either. The start cell
    // itself is excepted.
    for (const auto& [x, y] : ground)
        for (const Cell next : {Cell{x - 1, y}, Cell{x + 1, y}, Cell{x, y - 1}, Cell{x, y + 1}})
            if (isFree(next, playerWays) && !ground.contains({next.x, next.y}) && next != Cell::at(start))
                EXPECT_TRUE(findPath({x, y}, next, playerWays).empty())
                    << "nobody gets back from " << next.x << " " << next.y;
}

// Classrooms look different each year, a hall holds several rooms, and houses are open one at a time.
void checkPlace(const Place& place) {
    checkSigns(place);
    checkGarden(place);
    checkExits(startOf(place));
    // Collected before anything is switched, and the same list is used to hide the others. Places
    // with neither kind of part are checked once, as they are.
    auto looks = partsOf(place, "ClassBG");
    if (looks.empty()) looks = partsOf(place, "RoomList");
    for (const Object* look : looks) {
        SCOPED_TRACE(look->name);
        // Exactly one look is shown at a time. Furniture and people of the others would otherwise
        // block ways or add zones that don't belong to it.
        for (Object* one : looks) one->setShown(one == look);
        checkGround(place.object(), startOf(place));
    }
    if (looks.empty()) checkGround(place.object(), startOf(place));
    for (auto& room : place.object().children()) {
        if (!room->component<ShopRoom>()) continue;
        SCOPED_TRACE(room->name);
        // Must be shown before the checks, as visitShown skips hidden rooms and seenAt goes by
        // what is drawn.
        room->show();
        const Object* inside = room->find("Start_Inside");
        // Rooms without a spot of their own inside are entered from the start of the place.
        const Vec2 start = inside ? inside->worldPosition() : startOf(place);
        checkGround(*room, start);
        checkFloor(*room, start);
        // Closed again, so that the next room is checked without this one.
        room->hide();
    }
}

TEST_F(PlacesTest, EverythingCanBeReached) {
    for (auto& file : std::filesystem::recursive_directory_iterator("assets/places")) {
        // The name is the path below the folder without its ending, such as Room/Room0, which is
        // the form that obtain takes.
        const auto name = std::filesystem::relative(file.path(), "assets/places").replace_extension().string();
        if (file.path().extension() != ".xml" || name == "practice") continue;
        SCOPED_TRACE(name);
        Place& place = *hub().MM->obtain(name);
        place.object().show();
        checkPlace(place);
        place.object().destroy();
        app->tick();
    }
}

TEST_F(PlacesTest, AnOutingChangesNothingBehindThePlayersBack) {
    const auto go = [&](int place) {
        hub().MM->VillageCheck(PlaceId{place});
        run(5);
        EXPECT_EQ(hub().MM->NowPlace_->Num_Room, PlaceId{place});
        return hub().MM->NowPlace_;
    };
    hub().MM->HouseFirstSetting();
    // A Ref turns false once its object is gone. That is how the last line sees that both places
    // were given up, while the reference itself keeps neither of them.
    const Ref<Place> town = go(10000), park = go(10002);
    // Coming back leads to the very same object, not to a new copy, and the park is kept
    // meanwhile.
    EXPECT_EQ(go(10000), town);
    EXPECT_TRUE(park);

    hub().travel->Btn_Tohome_village();
    run(5);
    EXPECT_EQ(hub().MM->NowPlace_, hub().MM->home);
    EXPECT_FALSE(town || park);
}

TEST_F(PlacesTest, WhoeverComesToTheGateGreetsWhenAllElseIsSaid) {
    const auto isSaid = [](const std::string& words) {
        return std::ranges::any_of(hub().Trs_TalkNotice->find("TalkBubbles")->children(), [&](const auto& child) {
            // The child's type is known only once the generic lambda is used, so the compiler
            // needs the word template to read get<TalkNotice> as a call.
            return child->shown() && child->template get<TalkNotice>().says(words);
        });
    };
    hub().MM->HouseFirstSetting();
    HeadUp::home.show();
    hub().visitors->arrive(Visitor::Santa);
    run(0.4);
    bubble(Bubble::AtHome, Icon::Paws, "A cat came home");
    // The cat's bubble is still up after 2.9 seconds and gone by 3.2, when the greeting that had
    // to wait takes its turn.
    run(2.9);
    EXPECT_TRUE(isSaid("A cat came home"));
    run(0.3);
    EXPECT_TRUE(isSaid(T::S2(104)));

    run(1);
    bubble(Bubble::AtHome, Icon::Paws, "Fullness +17");
    // Read without any time passing: a new bubble pushes the greeting aside at once. After 3.2
    // seconds it is back.
    EXPECT_FALSE(isSaid(T::S2(104)));
    run(3.2);
    EXPECT_TRUE(isSaid(T::S2(104))) << "whoever is talked down says it once more";
}

TEST_F(PlacesTest, EachHouseIsAHomeOfItsOwn) {
    for (int house = 0; house < 25; ++house) {
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        run(2);
        const Place& home = *hub().MM->home;
        EXPECT_EQ(home.object().name, "Room" + std::to_string(house));
        // Loading a house must also move the player, who would otherwise keep the position from
        // the house before.
        EXPECT_EQ(hub().Player_isMe->object().worldPosition(), home.spot("Start_Room"));
    }
}

TEST_F(PlacesTest, AWindowShowsSnowAndTheWeather) {
    constexpr int winter = 1, spring = 3;
    const std::string colours = ": cloth cream coral", plain = "house/window-round" + colours;
    const std::string dull = " dull", snow = " + house/window-round.winter" + colours;
    Object& room = hub().MM->obtain("Room/Room0")->object();
    Object& window = room.add("window");
    window.add<Sprite>().show(plain);
    // The order matters, as each case starts from the address the one before it left behind. The
    // first two are alike, so snow added twice would show. The last must come back to the plain
    // address, with neither the dull sky nor the snow left on it.
    const struct {
        int season;
        bool isFair;
        std::string shows;
    } cases[]{{winter, true, plain + snow},
              {winter, true, plain + snow},
              {winter, false, plain + dull + snow},
              {spring, false, plain + dull},
              {spring, true, plain}};
    for (const auto& [season, isFair, shows] : cases) {
        showSeason(room, season, isFair);
        EXPECT_EQ(window.get<Sprite>().shownAddress(), shows);
        EXPECT_EQ(room.find("sunshine")->shownSelf(), isFair);
    }
}

TEST_F(PlacesTest, NoWindowKeepsASkyOfItsOwn) {
    // The whole address is the first group, the only one read below. The skyline is left out by
    // the lookahead, while other town pictures are taken.
    static const std::regex glazed(
        R"re("((furniture|house|work)/(window|dormer|door|roller-door)[a-z-]*|town/(?!skyline)[a-z-]+))re");
    for (auto& file : std::filesystem::recursive_directory_iterator("assets/places")) {
        if (file.path().extension() != ".xml") continue;
        // Searches the text of the file without building the place, so pictures in hidden parts
        // are found as well.
        const std::string place = readFile(file.path());
        for (std::sregex_iterator one(place.begin(), place.end(), glazed), end; one != end; ++one)
            EXPECT_TRUE(app->catalogue().hasPanes((*one)[1].str()) &&
                        app->catalogue().hasLayer((*one)[1].str() + ".winter"))
                << file.path() << ": " << (*one)[1];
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
    // Done before obtain, so that the tags of the file are known when the yard is built.
    registerWorldTags(made);
    Place& yard = *hub().MM->obtain("Yard");
    EXPECT_EQ(yard.cell("Seat"), (Cell{3, -9}));
    // Both seats are found, also the one in the nested place, whereas cell() above gives the first
    // of them.
    EXPECT_EQ(yard.spots("Seat").size(), 2u);
    // A file names the cell 3,-9, but the object stands in its middle, half a unit further both
    // ways: 3.5,-8.5.
    EXPECT_EQ(yard.object().find("Seat")->position(), (Vec2{3.5f, -8.5f}));
    EXPECT_THROW(yard.spot("Bed"), std::out_of_range);
    showSeason(yard.object(), 1);
    EXPECT_TRUE(yard.object().find("winter")->shownSelf());
    EXPECT_FALSE(yard.object().find("summer")->shownSelf());
}

}  // namespace
