/*
 * Goes through the homes from 0 to 24 and checks walls, seats, furniture, camera and screen layout
 * by the cells and positions that come out of them. Most tests get a room through home, which
 * shows it without making it the player's. Those about the view use moveIn, which sets the home up
 * through the map manager so that the player and the camera can be in it. Loops that search for
 * ways or compare seats destroy a room before they obtain the next, so that its walls and seats do
 * not mix with those of the one before.
 */
#include <fmt/format.h>

#include <fstream>

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "engine/world/WorldTags.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/floor/Telling.h"
#include "quests/GuideBubbles.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

struct HomesTest : GameTest {
    // Fetches the place by its number, such as Room/Room14 for house 14. It has to be shown before
    // ways are searched in it, since hidden walls stop nobody.
    RoomControll& home(int house) {
        saved().FurData.HouseLV = house;
        Object& place = hub().MM->obtain(fmt::format("Room/Room{}", house))->object();
        place.show();
        return place.get<RoomControll>();
    }

    static void moveIn(int house) {
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        hub().MM->home->object().show();
    }

    // Counts a direct child of the home as furniture if it can be both used and tapped, and gives
    // its place in the world, not within the room.
    static std::vector<Vec2> furniture() {
        std::vector<Vec2> places;
        for (const auto& piece : hub().MM->home->object().children())
            if (piece->component<GridControll>() && piece->component<Tappable>())
                places.push_back(piece->worldPosition());
        return places;
    }
};

TEST_F(HomesTest, NobodyGoesThroughWallsButThroughDoors) {
    // The stream is a temporary, so the file is closed and complete at the end of this statement,
    // before Templates looks into the folder.
    std::ofstream(folder.path / "Cottage.xml") << R"(
        <place>
            <map y="9" legend="b tile/boards: ground boards, i tile/boards: ground boards, d tile/boards: ground boards, W tile/wall: cloth sky">
                .........
                .........
                .........
                ..WWWWW..
                ..bbibb..
                ..bbbbb..
                ...d.....
                .........
                .........
                .........
                <house rooms="b" inner="i" doors="d" papers="W" wall="cloth cream" roof="roof: cloth coral"/>
            </map>
        </place>)";
    Templates made({folder.path});
    // The tags have to be known before create reads a file that uses them.
    registerWorldTags(made);
    HouseShell::registerTag(made);
    made.create("Cottage", layer("world")).show();
    std::string plan;
    // Runs from y = 9 down, so that the plan reads like the map above. The rooms fill columns 2 to
    // 6 and their walls stand around them in 1 and 7. The inner wall shuts column 4 of its row,
    // the door opens column 3 of the front, and the rows above the rooms are closed over the whole
    // width.
    for (int y = 9; y >= 0; --y)
        for (int x = 0; x < 9; ++x) plan += isFree({x, y}, playerWays) ? '.' : '#';
    EXPECT_EQ(plan,
              ".#######."
              ".#######."
              ".#######."
              ".#######."
              ".#..#..#."
              ".#.....#."
              ".##.####."
              "........."
              "........."
              ".........");
}

TEST_F(HomesTest, FurnitureHasPlacesForOneOrTwo) {
    RoomControll& room = home(0);
    UseCheck one, two, three;
    // The answer is the number of the place, or -1 if all are taken or the home has no such
    // furniture. Once the first user is removed, place 0 is given out again.
    EXPECT_EQ(room.Check_FurUse(room.grid(Furniture::Bed), one), 0);
    EXPECT_EQ(room.Check_FurUse(room.grid(Furniture::Bed), two), 1);
    EXPECT_EQ(room.Check_FurUse(room.grid(Furniture::Bed), three), -1);
    EXPECT_EQ(room.Check_FurUse(room.grid(Furniture::Bath), three), -1) << "there is none";
    one.Use = Furniture::Bed;
    room.RemoveObjectFromLists(one);
    EXPECT_EQ(one.Use, -1);
    EXPECT_EQ(room.Check_FurUse(room.grid(Furniture::Bed), three), 0);
}

TEST_F(HomesTest, EveryHomeHasTheFurnitureThatItsShopSells) {
    for (int house = 0; house <= 24; ++house) {
        RoomControll& room = home(house);
        // Holds in both directions: what the shop sells for a home has its piece there, and what
        // it does not sell has none.
        for (int kind = Furniture::Table; kind <= Furniture::LivingRoomRug; ++kind)
            EXPECT_EQ(room.grid(kind) != nullptr, furnitureCap(kind, house) > 0) << "house " << house << ", " << kind;
        room.object().destroy();
    }
}

TEST_F(HomesTest, NobodySitsRightBeforeSomebodyElse) {
    for (int house = 0; house <= 24; ++house) {
        RoomControll& room = home(house);
        std::vector<const GridControll*> furniture;
        for (auto& child : room.object().children())
            if (auto* piece = child->component<GridControll>(); piece && piece->Kind != GridControll::petBowl)
                furniture.push_back(piece);
        // Without this a room in which no furniture was found would pass, as the loops below would
        // have nothing to compare.
        EXPECT_GE(furniture.size(), 4u);
        for (const auto* piece : furniture)
            for (const auto& spot : piece->object().children()) {
                if (spot->tag != "Spot") continue;
                // For a seat on (3, 2) the cell before it is (3, 1). No piece may have a seat
                // there, not even the same one, and no other piece may share the seat's own cell.
                const Cell seat = Cell::at(spot->worldPosition()), before{seat.x, seat.y - 1};
                for (const auto* other : furniture)
                    EXPECT_FALSE(other->isSeat(before) || (other != piece && other->isSeat(seat)))
                        << house << ": " << other->object().name << " before " << spot->name;
            }
        room.object().destroy();
    }
}

TEST_F(HomesTest, TheBathroomsWallIsNoWayIn) {
    // Two neighbouring cells with the bathroom's wall between them. A straight step would make a
    // path of 2 cells, so more than 2 means a way round through the door; an empty path fails as
    // well, so there must be such a way.
    const std::map<int, std::pair<Cell, Cell>> bothSides{{2, {{2, 2}, {3, 2}}},
                                                         {3, {{2, 2}, {3, 2}}},
                                                         {4, {{2, 2}, {3, 2}}},
                                                         {5, {{-3, 2}, {-4, 2}}},
                                                         {6, {{2, 4}, {3, 4}}}};
    for (const auto& [house, sides] : bothSides) {
        RoomControll& room = home(house);
        EXPECT_GT(findPath(sides.first, sides.second, playerWays).size(), 2u) << house;
        room.object().destroy();
    }
}

// Along a storey that is wider than the screen the view ends at the outer walls.
TEST_F(HomesTest, ThePictureStandsStillWhereTheWholeStoreyIsSeen) {
    const auto viewFrom = [this](Vec2 feet) {
        hub().Player_isMe->object().setPosition(feet);
        // Gives the camera time to come to rest, as a view taken on the way would depend on where
        // it started.
        run(4);
        return camera().view();
    };
    moveIn(0);
    const Rect seen = viewFrom({-4, -2});
    EXPECT_LT((viewFrom({4, 3}).middle - seen.middle).length(), 0.01f);
    EXPECT_TRUE(seen.contains({-4.9f, -3.3f}) && seen.contains({4.9f, 6.4f}));

    moveIn(24);
    // The player stands one unit inside the outer walls at -16 and 16, and the view's edge must
    // meet the wall instead of keeping the player in the middle. The feet differ by 4 in height,
    // yet the view may not move up or down.
    const Rect left = viewFrom({-15, 0}), right = viewFrom({15, 4});
    EXPECT_NEAR(left.left(), -16, 0.05f);
    EXPECT_NEAR(right.right(), 16, 0.05f);
    EXPECT_NEAR(left.middle.y, right.middle.y, 0.05f);
}

TEST_F(HomesTest, TheArrowsAtBedAndBowlStandApart) {
    for (int house = 0; house <= 24; ++house) {
        Object& place = home(house).object();
        const Vec2 apart = place.find("BedArrow")->worldPosition() - place.find("Objarrow")->worldPosition();
        EXPECT_GT(apart.length(), 1.5f) << house;
    }
}

// Wherever the player is, whatever stands on the same floor lies clear of the buttons and of all words, however many
// pass by.
TEST_F(HomesTest, NothingAtTheEdgesOfTheScreenLiesOnTheFurniture) {
    for (const Advice stays : {Advice::JoinAClub, Advice::DoTheQuests, Advice::RentComes, Advice::Cook})
        hub().guides->QuestSetting(stays);
    const auto advice = [](Vec2 spot) {
        const Object& lines = *layer("hud").find("Trs_TalkNotice");
        // The spot is taken into the box's own coordinates, measured from its middle. Doubling the
        // distance allows comparing it with the full size: in a box 100 wide, 40 from the middle
        // gives 80 and is inside, 60 gives 120 and is not.
        const Vec2 away = lines.toWorld().undo(spot) * 2, size = lines.get<Box>().size();
        return std::abs(away.x) < size.x && std::abs(away.y) < size.y;
    };
    for (const Vec2 window : {Vec2{1080, 1920}, Vec2{1920, 1080}})
        for (int house = 0; house <= 24; ++house) {
            // Resized before moving in, so that home and camera are set up for this window, once
            // upright and once lying.
            app->resize(window);
            moveIn(house);
            const auto pieces = furniture();
            std::map<float, std::vector<Vec2>> storeys;
            for (const Vec2 piece : pieces)
                if (const auto storey = HouseShell::storeyAt(piece)) storeys[storey->front].push_back(piece);
            EXPECT_FALSE(storeys.empty()) << house;
            for (const auto& [front, own] : storeys)
                for (const Vec2 feet : {own.front(), own.back()}) {
                    hub().Player_isMe->object().setPosition(feet);
                    run(1.5);
                    // The storey can be read without asking whether there is one, because these
                    // feet come from a piece that was sorted into a storey above.
                    const Rect around = HouseShell::storeyAt(feet)->outside;
                    for (const int passing : {0, 4}) {
                        // Bubbles from the round or the place before are hidden, so that exactly 0
                        // or 4 new ones are passing when the check is made.
                        for (auto& old : layer("hud").find("TalkBubbles")->children()) old->hide();
                        for (int i = 0; i < passing; ++i)
                            bubble(Bubble::AtHome, Icon::Yummy, "Something long passes by.");
                        run(0.1);
                        // Pieces on other floors or outside the view are passed over. For the
                        // rest, nothing that can be touched and no line of advice may lie on the
                        // pixel where the piece is seen.
                        for (const Vec2 piece : pieces)
                            if (around.contains(piece) && camera().view().contains(piece))
                                EXPECT_FALSE(canvas().touch.at(camera().toPixels(piece)) || advice(piece))
                                    << "home " << house << ", from " << feet.x << ' ' << feet.y << ": " << piece.x
                                    << ' ' << piece.y << ", while " << passing << " pass by";
                    }
                }
        }
}

}  // namespace
