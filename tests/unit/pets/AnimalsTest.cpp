#include "GameTest.h"
#include "engine/ui/Canvas.h"
#include "pets/walking/PetDummy.h"
#include "pets/walking/isDog_Action.h"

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
