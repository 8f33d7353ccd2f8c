/*
 * Lets animals move on the real map and looks at the cells their walkers reach. A puppet is led to
 * a cell, a dog roams by itself, and a pet is placed in one home after another. The home test is
 * the widest: it gathers the cells where pets appear and then searches the paths from everywhere
 * they could wander.
 */
#include "GameTest.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "home/HomePets.h"
#include "hub/ControllCenter.h"
#include "pets/NewPet.h"
#include "pets/walking/PetDummy.h"
#include "pets/walking/isDog_Action.h"
#include "world/player/isPlayerPet.h"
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

    // No way leads from this cell to the ground, so the same order that worked above must leave
    // the puppet where it is.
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
    // The lower bound shows that the dog moves at all; without it a dog that stood still would
    // pass.
    EXPECT_GT(farthest, 1);
    EXPECT_LE(farthest, 6);
}

TEST_F(AnimalsTest, FromWhereverAPetGetsAtHomeItGetsToTheBowl) {
    saved().Characterdata.PlayerPetInfo = {adoptPet(0, 1).Code};
    for (int house = 0; house < 25; ++house) {
        // The level has to be set before HouseFirstSetting, which builds the home from it.
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        const Cell bowl = hub().MM->home->cell("PetFoodPos");
        std::vector<Cell> arrivals;
        Object& home = hub().MM->home->object();
        for (int arrival = 0; arrival < 60; ++arrival) {
            home.setShown(arrival % 2 == 0);  // it may come while the player is out
            hub().pets->PlayerPetSetting();
            isPlayerPet& pet = *hub().Player_isPet.front();
            // Where a pet appears varies, so 60 arrivals are reduced to their different cells, and
            // at least four must turn up for the check to mean anything.
            if (const Cell here = pet.walker->cell(); std::ranges::count(arrivals, here) == 0) arrivals.push_back(here);
            pet.object().destroy();
        }
        home.show();
        EXPECT_GE(arrivals.size(), 4u);
        for (const Cell arrival : arrivals) {
            EXPECT_TRUE(isFree(arrival, animalWays)) << "home " << house << ": " << arrival.x << " " << arrival.y;
            // Testing the arrival cell alone wouldn't do: a pet walks on from there, so every cell
            // that it can reach needs a path to the bowl.
            for (const Cell cell : WaysFrom(arrival, animalWays).cells())
                ASSERT_FALSE(findPath(cell, bowl, animalWays).empty())
                    << "home " << house << ", from " << cell.x << " " << cell.y;
        }
    }
}
