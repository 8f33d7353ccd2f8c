#include <gtest/gtest.h>

#include "engine/scene/Scene.h"
#include "engine/world/Contacts.h"

struct ContactsTest : testing::Test {
    // Writes down whom its object touches: +Zone, -Zone
    struct Witness : Component {
        std::string story;
        std::function<void()> onContact;
        void contactBegan(Collider& other) override {
            story += "+" + other.object().name;
            if (onContact) onContact();
        }
        void contactEnded(Collider& other) override { story += "-" + other.object().name; }
    };

    Scene stage;
    Contacts touch;

    Collider& place(const char* name, Vec2 position, Layer layer = Layer::Default) {
        Object& object = stage.root().add(name);
        object.setPosition(position);
        object.layer = layer;
        object.add<Witness>();
        return object.add<Collider>();
    }
    Collider& zone(const char* name, Vec2 position) {
        Collider& made = place(name, position);
        made.trigger = true;
        return made;
    }
    Collider& figure(const char* name, Vec2 position, Layer layer) {
        Collider& made = place(name, position, layer);
        made.size = {0.8f, 0.8f};
        made.carried = true;
        return made;
    }
    static std::string storyOf(Collider& collider) { return std::exchange(collider.object().get<Witness>().story, ""); }
};

TEST_F(ContactsTest, AreToldToBothWhenTheyBeginAndEnd) {
    Collider& player = figure("Player", {3, 0}, Layer::Player);
    Collider& pool = zone("Pool", {0, 0});
    zone("Gate", {0.5f, 0});  // lies in the pool, which touches nobody
    place("Wall", {1, 0}, Layer::Wall);
    stage.tick();
    EXPECT_EQ(storyOf(player), "");

    player.object().setPosition({0, 0});
    stage.tick();
    stage.tick();
    EXPECT_EQ(storyOf(player), "+Pool+Gate");
    EXPECT_EQ(storyOf(pool), "+Player");

    player.object().setPosition({-0.85f, 0});
    stage.tick();
    EXPECT_EQ(storyOf(player), "-Gate");
}

TEST_F(ContactsTest, EndWhenOneOfThemIsHiddenDestroyedOrSwitchedOff) {
    Collider& player = figure("Player", {0, 0}, Layer::Player);
    Collider& pool = zone("Pool", {0, 0});
    stage.tick();
    EXPECT_EQ(storyOf(player), "+Pool");
    pool.object().hide();
    EXPECT_EQ(storyOf(player), "-Pool");
    pool.object().show();
    stage.tick();
    EXPECT_EQ(storyOf(player), "+Pool");

    player.touchable = false;
    stage.tick();
    EXPECT_EQ(storyOf(player), "-Pool");
    player.touchable = true;
    stage.tick();
    pool.object().destroy();
    EXPECT_EQ(storyOf(player), "+Pool-Pool");
}

TEST_F(ContactsTest, SwitchedOnAgainBetweenTwoLayersBeginForThoseThatTouch) {
    Collider& player = figure("Player", {0, 0}, Layer::Player);
    figure("Baker", {0, 0}, Layer::NPC).trigger = true;
    zone("Shop", {0, 0});
    touch.setBetween(Layer::Player, Layer::NPC, false);
    stage.tick();
    EXPECT_EQ(storyOf(player), "+Shop");
    touch.setBetween(Layer::NPC, Layer::Player, true);
    stage.tick();
    EXPECT_EQ(storyOf(player), "+Baker");
}

TEST_F(ContactsTest, OutliveWhateverIsDoneWhenTheyAreTold) {
    Collider& player = figure("Player", {0, 0}, Layer::Player);
    Collider& egg = zone("Egg", {0, 0});
    zone("Shop", {0, 0});
    player.object().get<Witness>().onContact = [&] {
        egg.object().destroy();
        stage.root().find("Shop")->hide();
    };
    stage.tick();
    stage.tick();
    EXPECT_EQ(storyOf(player), "+Egg-Egg");
}

TEST_F(ContactsTest, WhatStandsSomewhereIsSeenInTheSameTick) {
    Collider& wall = place("Wall", {2, 0}, Layer::Wall);
    Collider& tree = place("Tree", {0, 5}, Layer::Wall);
    tree.shape = Collider::Shape::Circle;
    tree.size = {2, 2};

    EXPECT_TRUE(touch.anyWithin({2, 0}, 0.4f, Layer::Wall));
    EXPECT_FALSE(touch.anyWithin({2, 0}, 0.4f, {Layer::Door, Layer::Petline}));
    EXPECT_FALSE(touch.anyWithin({1, 0}, 0.4f, Layer::Wall)) << "the next cell";
    EXPECT_FALSE(touch.anyWithin({1, 6}, 0.4f, Layer::Wall)) << "beside a round tree";

    EXPECT_TRUE(touch.anyAhead({1, 0}, {0.6f, 0}, Layer::Wall));
    EXPECT_FALSE(touch.anyAhead({1, 0}, {0.4f, 0}, Layer::Wall));
    EXPECT_FALSE(touch.anyAhead({1, 0}, {-0.6f, 0}, Layer::Wall));
    EXPECT_FALSE(touch.anyAhead({1, 0}, {0.6f, 1}, Layer::Wall));
    EXPECT_TRUE(touch.anyAhead({0, 3.5f}, {0, 0.6f}, Layer::Wall));
    EXPECT_FALSE(touch.anyAhead({0, 3.5f}, {0, 0.4f}, Layer::Wall));

    wall.object().setPosition({7, 0});
    EXPECT_FALSE(touch.anyWithin({2, 0}, 0.4f, Layer::Wall));
    EXPECT_TRUE(touch.anyWithin({7, 0}, 0.4f, Layer::Wall));
    wall.object().hide();
    EXPECT_FALSE(touch.anyWithin({7, 0}, 0.4f, Layer::Wall));
}
