#include <fmt/format.h>

#include <fstream>

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/WorldTags.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "world/scenery/HouseShell.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

struct HomesTest : GameTest {
    RoomControll& home(int house) {
        saved().FurData.HouseLV = house;
        Object& place = hub().MM->obtain(fmt::format("Room/Room{}", house))->object();
        place.show();
        return place.get<RoomControll>();
    }
};

TEST_F(HomesTest, NobodyGoesThroughWallsButThroughDoors) {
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
    registerWorldTags(made);
    HouseShell::registerTag(made);
    made.create("Cottage", layer("world")).show();
    std::string plan;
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
        for (int kind = Furniture::Table; kind <= Furniture::LivingRoomRug; ++kind)
            EXPECT_EQ(room.grid(kind) != nullptr, furnitureCap(kind, house) > 0) << "house " << house << ", " << kind;
        room.object().destroy();
    }
}

}  // namespace
