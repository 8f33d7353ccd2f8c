/*
 * Runs the small movements of the interface tick by tick and measures size, scale, rotation and
 * position at chosen moments. Each test sets an object up, lets time pass and checks both the
 * movement and the rest to which the object returns. The times within a test add up, so a changed
 * run shifts every later check of that test.
 */
#include "InterfaceTest.h"
#include "engine/ui/Image.h"
#include "engine/world/Sprite.h"
#include "ui/effects/Movements.h"
#include "ui/effects/ObjAni.h"
#include "ui/effects/SlideFrom.h"
#include "ui/portraits/ImgPetAnim.h"

namespace {

struct AnimationsTest : InterfaceTest {
    void run(double seconds) {
        // The small margin swallows the rounding left by repeated subtraction, which could
        // otherwise cost one tick too many.
        for (double left = seconds; left > 1e-9; left -= Clock::tick) app.tick();
    }
    ObjAni& animated(Object& object, const std::vector<const char*>& frames) {
        auto& animation = object.add<ObjAni>();
        std::vector<PictureHandle> pictures;
        // The leading colons are needed because the local vector hides the function of the same
        // name.
        for (const char* frame : frames) pictures.push_back(::pictures().drawing(frame));
        animation.AniImageSetting(std::move(pictures));
        return animation;
    }
};

TEST_F(AnimationsTest, FramesOfPanelsGoOnWhileGameTimeStandsStillAndASingleOneTurns) {
    // The single picture has no second frame to change to, so it is turned by 180 degrees instead.
    Object &frames = show("<img/>"), &single = show("<img/>");
    ObjAni& animation = animated(frames, {"icons/coin", "furniture/bed-plain: cloth wood"});
    animated(single, {"icons/coin"});
    const auto size = [&] {
        // The size comes from the layout, which has to be done again after the picture has
        // changed.
        layOut();
        return frames.get<Box>().size().x;
    };
    const float first = size();
    // Held in an optional so that game time can be let go in the middle of the test. The frames
    // change all the same, since panels do not follow game time.
    auto hold = std::make_optional<TimeHold>();
    run(0.15);
    EXPECT_NE(size(), first);
    EXPECT_EQ(single.rotation(), 180);
    hold.reset();
    run(0.1);
    EXPECT_EQ(size(), first);
    EXPECT_EQ(single.rotation(), 0);
    animation.aniStop = true;
    run(0.3);
    EXPECT_EQ(size(), first);
}

TEST_F(AnimationsTest, AThingThatBouncesComesBackToItsSize) {
    Object& star = layer("windows").add("star");
    star.setScale(2);
    star.add<BounceEffect>();
    run(0.125);
    // The bounce is relative to the object's own scale: 2.6 is 1.3 times 2.
    EXPECT_NEAR(star.scale().x, 2.6f, 0.05f);
    run(0.3);
    EXPECT_FLOAT_EQ(star.scale().x, 2);
    run(0.45);
    EXPECT_GT(star.scale().x, 2.1f);
    // Hidden in the middle of a bounce, the star must go back to 2 and not keep the size it had
    // just then.
    star.hide();
    run(1);
    EXPECT_FLOAT_EQ(star.scale().x, 2);
}

TEST_F(AnimationsTest, WhatRisesStopsAtItsHeightOrFadesAndAPetNodsUntilItIsHidden) {
    Object &balloon = layer("windows").add("balloon"), &spark = show("<img/>");
    Object& pet = show(R"(<vbox><img id="head" w="9" h="9"/><img id="tail"/></vbox>)");
    Object& head = *pet.find("head");
    // Hidden first so that the height is set before the balloon is shown and starts to rise.
    balloon.hide();
    balloon.add<ObjUp>().height = 2;
    balloon.show();
    spark.add<FireworkEffectImage>();
    pet.add<ImgPetAnim>();
    show("<text>New!</text>").add<TextColor>();
    const float rest = head.position().y;
    run(0.75);
    // It rises about one unit a second, so after 3.25 seconds in all it would be past 2, where it
    // has to stop.
    EXPECT_NEAR(balloon.position().y, 0.75f, 0.05f);
    EXPECT_LT(spark.get<Box>().opacity, 1);
    EXPECT_LT(head.position().y, rest);
    EXPECT_EQ(pet.find("tail")->scale().x, 1);
    run(2.5);
    pet.hide();
    EXPECT_EQ(balloon.position().y, 2);
    EXPECT_FALSE(spark.shown());
    // Hiding the pet puts the head back where it was before the nodding began.
    EXPECT_EQ(head.position().y, rest);
}

TEST_F(AnimationsTest, WhatSlidesInEndsAtItsPlaceInTheListAlsoWhenTheWindowIsResizedMeanwhile) {
    Object& rows =
        show(R"(<vbox w="200" wide-w="300" wide-flow="grid" cols="2"><vbox h="9"/><vbox id="row" h="9"/></vbox>)");
    Object& row = *rows.find("row");
    const auto resize = [&](Vec2 pixels) {
        app.resize(pixels);
        app.tick();
    };
    resize({1920, 1080});
    // In the wide window the grid splits 300 into two columns of 150, so the middle of the right
    // one lies 75 from the centre.
    EXPECT_EQ(row.position().x, 75);
    slideFrom(300, row, 1);
    EXPECT_EQ(row.position().x, 375);
    run(0.5);
    resize({1080, 1920});
    // Halfway through the second 150 of the 300 are left, now added to the place in the single
    // column, which is 0. The tolerance covers the ticks spent on resizing.
    EXPECT_NEAR(row.position().x, 150, 10);
    run(0.6);
    EXPECT_NEAR(row.position().x, 0, 0.01f);
    resize({1920, 1080});
    EXPECT_NEAR(row.position().x, 75, 0.01f);
}

}  // namespace
