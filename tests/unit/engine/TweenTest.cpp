/*
 * Runs tweens tick by tick and compares position, scale and opacity with values worked out by
 * hand. watch() turns what co_await gives into a word, so `story` shows whether a tween ended or
 * was stopped, and that its whenOver callback ran before the waiter went on.
 */
#include <gtest/gtest.h>

#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "engine/world/Sprite.h"

struct TweenTest : testing::Test {
    Scene stage;
    Tweens running;
    Object& card = stage.root().add("card");

    void run(double time) {
        for (double end = stage.clock.real() + time - 1e-6; stage.clock.real() < end;) stage.tick();
    }
    static Routine watch(Tween tween, std::string* story) { *story += co_await tween ? "end" : "stopped"; }
};

TEST_F(TweenTest, GoesTogetherAndThenOneAfterTheOther) {
    card.setPosition({10, 0});
    std::string story;
    card.start(watch(tween(card).x(0, 0.5).scale(2, 0.25).then().y(8, 0.5, Ease::outQuad), &story));
    run(0.25);
    EXPECT_NEAR(card.position().x, 5, 1e-4);
    EXPECT_EQ(card.scale(), (Vec2{2, 2}));
    EXPECT_EQ(card.position().y, 0);
    card.setPosition({card.position().x, 4});  // the second part begins where it finds the card
    run(0.5);
    EXPECT_EQ(card.position().x, 0);
    // y has gone from 4 towards 8 for half of its time: outQuad gives 1 - 0.5 * 0.5 = 0.75, and 4
    // + 4 * 0.75 = 7.
    EXPECT_NEAR(card.position().y, 7, 1e-4);
    // One tick before the end the watcher must not have been told yet.
    run(0.25 - Clock::tick);
    EXPECT_EQ(story, "");
    run(Clock::tick);
    EXPECT_EQ(card.position(), (Vec2{0, 8}));
    EXPECT_EQ(story, "end");
}

TEST_F(TweenTest, StandsStillWithGameTimeUnlessItIsInRealTime) {
    Object& other = stage.root().add("other");
    tween(card).x(1, 0.1);
    tween(other).x(1, 0.1).inRealTime();
    {
        TimeHold hold;
        run(0.2);
    }
    EXPECT_EQ(card.position().x, 0);
    EXPECT_EQ(other.position().x, 1);
}

TEST_F(TweenTest, StoppedByItsObjectItStaysWhereItIs) {
    std::string story;
    auto over = [&] { story += "over "; };
    // Watched from the root, because a watcher on card would end together with it when it is
    // destroyed below.
    stage.root().start(watch(tween(card).x(1, 1).whenOver(over), &story));
    run(0.5);
    stopTweens(card);
    run(0.5);
    EXPECT_NEAR(card.position().x, 0.5, 1e-4);
    EXPECT_EQ(std::exchange(story, ""), "over stopped");

    stage.root().start(watch(tween(card).x(1, 1).whenOver(over), &story));
    card.destroy();
    run(0.1);
    EXPECT_EQ(story, "over stopped");
}

TEST_F(TweenTest, AFigureFadesWithAllItsSprites) {
    auto& body = card.add("body").add<Sprite>();
    auto& hat = card.add("hat").add<Sprite>();
    tween(card).opacity(0.2f, 0.5).then().opacity(1, 0.5);
    run(0.5);
    // 0.2 of 255 is 51.
    EXPECT_EQ(body.tint.a, 51);
    hat.object().destroy();
    run(0.5);
    EXPECT_EQ(body.tint.a, 255);
}
