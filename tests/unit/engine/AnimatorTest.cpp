#include <gtest/gtest.h>

#include <fstream>

#include "TestFolder.h"
#include "engine/scene/Animator.h"
#include "engine/scene/Scene.h"

struct AnimatorTest : testing::Test {
    Scene stage;
    TestFolder folder;
    std::string story;  // the frames in their order
    Animator& bird = stage.root().add("bird").add<Animator>();

    AnimatorTest() {
        bird.show = [this](int frame) { story += std::to_string(frame); };
        bird.onBegin = [this](const Animation& animation) { story += animation.name; };
    }
    std::shared_ptr<const AnimationSet> read(const char* rows) {
        std::ofstream(folder.path / "bird.csv") << "numbers,name,seconds,frames\n" << rows;
        return std::make_shared<AnimationSet>(folder.path / "bird.csv");
    }
    std::string after(int ticks) {
        for (int i = 0; i < ticks; ++i) stage.tick();
        return std::exchange(story, "");
    }
};

TEST_F(AnimatorTest, NumbersChooseWhatIsPlayed) {
    bird.play(
        read("vAxisRaw=-1 DownSpeed=1,hop,0.05,4 5 once\n"
             "isUse=1,eat,0.05,7\n"
             ",fly,0.05,0 1\n"));
    EXPECT_EQ(after(8), "fly010");
    bird.Idle = 3;  // leads to the same
    EXPECT_EQ(after(3), "1");
    bird.vAxisRaw = -1, bird.DownSpeed = 1;
    EXPECT_EQ(after(12), "hop45");
    bird.vAxisRaw = 0, bird.isUse = true;
    EXPECT_EQ(after(12), "eat7");
}

TEST_F(AnimatorTest, CanBeSlowedDownSwitchedOffAndExchanged) {
    bird.play(read(",fly,0.05,0 1 2 3\n"));
    bird.speed = 0.5;
    EXPECT_EQ(after(11), "fly01");
    bird.on = false;
    EXPECT_EQ(after(12), "");
    bird.on = true;
    bird.speed = 1;
    EXPECT_EQ(after(1), "2");
    bird.play(std::make_shared<AnimationSet>(Animation{"glide", {8, 9}, 0.05}));
    TimeHold hold;
    EXPECT_EQ(after(6), "glide8");
    bird.inRealTime = true;
    EXPECT_EQ(after(6), "98");
}

TEST_F(AnimatorTest, ARowThatMakesNoSenseIsNamed) {
    for (const char* row : {"Speed=1,hop,0.1,1", "Idle=x,hop,0.1,1", "Idle=1,hop,0.1", "Idle=1,hop,0,1"}) try {
            read(row);
            ADD_FAILURE() << row;
        } catch (const std::runtime_error& error) {
            EXPECT_NE(std::string(error.what()).find(row), std::string::npos);
        }
}
