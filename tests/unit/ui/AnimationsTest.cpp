#include "InterfaceTest.h"
#include "engine/ui/Image.h"
#include "engine/world/Sprite.h"
#include "ui/effects/Movements.h"
#include "ui/effects/ObjAni.h"

namespace {

struct AnimationsTest : InterfaceTest {
    void run(double seconds) {
        for (double left = seconds; left > 1e-9; left -= Clock::tick) app.tick();
    }
    ObjAni& animated(Object& object, const std::vector<const char*>& frames) {
        auto& animation = object.add<ObjAni>();
        std::vector<PictureHandle> pictures;
        for (const char* frame : frames) pictures.push_back(::pictures().drawing(frame));
        animation.AniImageSetting(std::move(pictures));
        return animation;
    }
};

TEST_F(AnimationsTest, FramesOfPanelsGoOnWhileGameTimeStandsStillAndASingleOneTurns) {
    Object &frames = show("<img/>"), &single = show("<img/>");
    ObjAni& animation = animated(frames, {"icons/coin", "furniture/bed-plain: cloth wood"});
    animated(single, {"icons/coin"});
    const auto size = [&] {
        layOut();
        return frames.get<Box>().size().x;
    };
    const float first = size();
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
    EXPECT_NEAR(star.scale().x, 2.6f, 0.05f);
    run(0.3);
    EXPECT_FLOAT_EQ(star.scale().x, 2);
    run(0.45);
    EXPECT_GT(star.scale().x, 2.1f);
    star.hide();
    run(1);
    EXPECT_FLOAT_EQ(star.scale().x, 2);
}

}  // namespace
