#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "pets/walking/PetDummy.h"
#include "pets/walking/isDog_Action.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

using AnimalsTest = GameTest;

TEST_F(AnimalsTest, APuppetWalksOnlyWhereItIsLedAndNowhereFromOutsideTheGround) {
    PetDummy& puppet = layer("world").add("pet").add<PetDummy>();
    puppet.PetFirstSetting(8);
    puppet.FirstOneMovintSetting(3, 1);
    run(6);
    EXPECT_EQ(puppet.walker->cell(), (Cell{3, 1}));
    EXPECT_EQ(puppet.anim->DownSpeed, 0);

    puppet.object().setPosition({90, 0});
    puppet.FirstOneMovintSetting(3, 1);
    run(2);
    EXPECT_EQ(puppet.walker->cell(), (Cell{90, 0}));
}

TEST_F(AnimalsTest, ADogKeepsNearItsSpot) {
    const isDog_Action& dog = layer("world").add("dog").add<isDog_Action>();
    int farthest = 0;
    for (int look = 0; look < 30; ++look) {
        run(4);
        farthest = std::max({farthest, std::abs(dog.walker->cell().x), std::abs(dog.walker->cell().y)});
    }
    EXPECT_GT(farthest, 1);
    EXPECT_LE(farthest, 6);
}

TEST_F(AnimalsTest, FromWhereverAPetGetsAtHomeItGetsToTheBowl) {
    for (int house = 0; house < 25; ++house) {
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        const Place& home = *hub().MM->home;
        const Cell bowl = home.cell("PetFoodPos"), bed = home.cell("BedPos"), beforeTheBed{bed.x, bed.y - 1};
        for (const Cell entrance :
             {bowl, beforeTheBed, home.cell("BasinPos"), home.cell("DeskPos"), home.cell("Start_Room")})
            for (const Cell cell : WaysFrom(entrance, animalWays).cells())
                ASSERT_FALSE(findPath(cell, bowl, animalWays).empty())
                    << "home " << house << ", from " << cell.x << " " << cell.y;
    }
}
