/*
 * Checks the life of objects and their components in a Scene: which hooks run and in what order,
 * what references read after a destroy, and how objects move between parents and among siblings.
 * Diary writes each hook it hears into the fixture's string, and Meddler runs code inside a hook
 * to change the tree in the middle of a walk.
 */
#include <gtest/gtest.h>

#include "engine/base/Log.h"
#include "engine/scene/Scene.h"

namespace {

struct Diary : Component {
    std::string& story;
    explicit Diary(std::string& story) : story(story) {}
    void shown() override { story += "shown "; }
    void firstFrame() override { story += "first "; }
    void tick() override { story += "tick "; }
    void lateTick() override { story += "late "; }
    void hidden() override { story += "hidden "; }
    void destroyed() override { story += "destroyed "; }
};

struct ObjectTest : testing::Test {
    // Declared before the Scene, as members go in reverse order and the Diaries in it refer to
    // this string.
    std::string story;
    Scene stage;
    Object& room = stage.root().add("room");
};

struct Meddler : Component {
    std::function<void()> onShown = [] {}, onDestroyed = [] {};
    void shown() override { onShown(); }
    void destroyed() override { onDestroyed(); }
};

TEST_F(ObjectTest, AComponentThatAHookAddsHearsEverythingOnce) {
    room.hide();
    // The Diary joins while the room's shown hooks are running, and must hear shown neither twice
    // nor not at all.
    room.add<Meddler>().onShown = [&] { room.add<Diary>(story); };
    room.show();
    stage.tick();
    room.destroy();
    stage.tick();
    stage.tick();
    EXPECT_EQ(story, "shown first tick late hidden destroyed ");
}

TEST_F(ObjectTest, WhatIsDestroyedMayTakeItsSiblingsAlong) {
    Object &lamp = room.add("lamp"), &bulb = room.add("bulb"), &cord = room.add("cord");
    for (Object* thing : {&bulb, &cord}) thing->add<Diary>(story);
    // The bulb is destroyed while its parent is being destroyed, yet hears destroyed once. Both
    // Diaries hear hidden before either hears destroyed.
    lamp.add<Meddler>().onDestroyed = [&] { bulb.destroy(); };
    story.clear();
    room.destroy();
    EXPECT_EQ(story, "hidden hidden destroyed destroyed ");
}

TEST_F(ObjectTest, HooksFollowWhatIsShown) {
    room.hide();
    Object& lamp = room.add("lamp");
    lamp.add<Diary>(story);
    stage.tick();
    EXPECT_EQ(story, "");
    room.show();
    lamp.show();  // shown already
    stage.tick();
    EXPECT_EQ(story, "shown first tick late ");
    story.clear();
    room.hide();
    room.show();
    stage.tick();
    // firstFrame comes once in a component's life, so showing it again brings no second "first".
    EXPECT_EQ(story, "hidden shown tick late ");
    story.clear();
    room.destroy();
    stage.tick();
    EXPECT_EQ(story, "hidden destroyed ");
}

TEST_F(ObjectTest, ReferencesReadAsEmptyAtOnceAndThrow) {
    Object& lamp = room.add("lamp");
    Ref<Object> object(lamp), copy = object;
    Ref<Diary> diary(lamp.add<Diary>(story));
    EXPECT_EQ(object->name, "lamp");
    room.destroy();
    // Empty right after destroy, with no tick between, for the copy and for the component's
    // reference too.
    EXPECT_FALSE(object || copy || diary);
    EXPECT_THROW(copy->show(), EmptyRef);
}

struct Clumsy : Component {
    Ref<Object> nobody;
    // The reference was never set, so this throws EmptyRef on each tick.
    void tick() override { nobody->hide(); }
};

TEST_F(ObjectTest, ErrorsAreLoggedWithTheObjectsPathAndTheGameGoesOn) {
    std::string heard;
    auto ear = hearLog([&](LogLevel, std::string_view message) { heard = message; });
    room.add("chair").add<Clumsy>();
    room.add("lamp").add<Diary>(story);
    stage.tick();
    EXPECT_EQ(heard.substr(0, 11), "room/chair:");
    // The lamp comes after the chair, so its tick shows that the error did not end the walk.
    EXPECT_NE(story.find("tick"), story.npos);
}

TEST_F(ObjectTest, KeepsItsPlaceInANewParent) {
    room.setPosition({10, 0});
    room.setScale({-2, 2});
    Object& lamp = stage.root().add("lamp");
    lamp.setPosition({4, 6});
    lamp.moveInto(room);
    EXPECT_EQ(lamp.worldPosition(), (Vec2{4, 6}));
    // The room's place and scale are taken out: (4 - 10) / -2 = 3 and 6 / 2 = 3.
    EXPECT_EQ(lamp.position(), (Vec2{3, 3}));
}

TEST_F(ObjectTest, SiblingsKeepTheOrderThatTheyAreGiven) {
    for (const char* name : {"a", "b", "c", "d"}) room.add(name);
    auto order = [&] {
        std::string names;
        for (auto& child : room.children()) names += child->name;
        return names;
    };
    room.find("a")->toFront();
    EXPECT_EQ(order(), "bcda");
    room.find("d")->toBack();
    EXPECT_EQ(order(), "dbca");
    // d is taken out first, which leaves "bca", and then put in at 2. An index below zero counts
    // as 0.
    room.find("d")->toIndex(2);
    EXPECT_EQ(order(), "bcda");
    room.find("c")->toIndex(-5);
    EXPECT_EQ(order(), "cbda");
}

}  // namespace
