/*
 * Changes needs and spawns bubbles, then reads the result back from the hud's texts, the save data
 * and the file on disk. The helpers find hud objects by name, and bubbles() joins what the visible
 * bubbles of one strip say. Time passes only through run(), so the waits between the steps decide
 * which bubbles and icons are still there. NeedBars handles the limits and the labels of a need,
 * while Popups decides which bubbles stand side by side.
 */
#include <nlohmann/json.hpp>

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "home/Costumes.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "hub/hud/Popups.h"

namespace {

Object& part(std::string_view name) { return *layer("hud").find(name); }
std::string says(std::string_view name) { return withoutMarkup(part(name).get<Text>().markup()); }

// What the bubbles of a strip say, from the oldest on
std::string bubbles(std::string_view strip) {
    std::string all;
    for (auto& bubble : part(strip).children())
        if (bubble->shown()) all += (all.empty() ? "" : ", ") + bubble->find("Text_content")->get<Text>().markup();
    return all;
}

// Waits for pending writes first, as the file could otherwise still hold the value from before the
// change.
float onDisk(const char* need) {
    saved().finishWriting();
    const auto text = saved().storedJson(saveFileOf(typeid(StatData)));
    return nlohmann::json::parse(text.value())[need];
}

struct NeedsTest : GameTest {
    StatData& needs = saved().StatData;
    NeedBars& bars = *hub().needs;

    NeedsTest() {
        TextSetting::ChangeLanguage(1);
        CharacterData& me = saved().Characterdata;
        me.Cos_isMyHair = me.Cos_isMyCostume = 9;  // not owned, so without hearts
    }
};

// 95 + 10 would be 105, so the need stops at 100 and the bar is full. The label and the bubble
// still tell the whole +10, not the 5 that fitted in.
TEST_F(NeedsTest, ANeedRisesToItsMaximumAndSaysSo) {
    needs.St_isHungry = 95;
    bars.StatuPlusSetting(NeedBars::Hungry, 10);
    EXPECT_EQ(needs.St_isHungry, 100);
    EXPECT_EQ(part("BarisHungry").get<Level>().part, 1);
    EXPECT_EQ(says("TextisHungryNum"), "100/100");
    EXPECT_EQ(says("text_PlusStatu0"), "+10");
    EXPECT_EQ(bubbles("TalkBubbles"), "Fullness +10");
    EXPECT_EQ(onDisk("St_isHungry"), 100);
    run(1.1);
    EXPECT_FALSE(part("Obj_PlusStatu0").shown());
}

TEST_F(NeedsTest, EveryChangeFollowsItsOwnRule) {
    const struct {
        const char* what;
        int need;
        float before, plus, after;
        const char* bubble;
    } cases[]{
        {"a full need stays full when something takes from it", NeedBars::Fun, 100, -1, 100, ""},
        {"a need that isn't full goes down", NeedBars::Fun, 99.5, -1, 98.5, ""},
        {"nothing is worth a word, too", NeedBars::Clean, 50, 0, 50, "Hygiene +0"},
        {"energy has no upper limit", NeedBars::Energy, 990, 30, 1020, ""},
    };
    // The need constants of NeedBars index this array, so its order has to match theirs: fullness,
    // fun, hygiene, energy.
    float StatData::* const values[]{&StatData::St_isHungry, &StatData::St_isFun, &StatData::St_isClean,
                                     &StatData::isEnergy};
    for (auto& [what, need, before, plus, after, bubble] : cases) {
        needs.*values[need] = before;
        bars.StatuPlusSetting(need, plus);
        EXPECT_EQ(needs.*values[need], after) << what;
        EXPECT_EQ(bubbles("TalkBubbles"), bubble) << what;
        // A bubble stands for three seconds. Waiting longer keeps the hygiene bubble out of the
        // next case, which expects none.
        run(3.5);
    }
}

TEST_F(NeedsTest, FineClothesMakeRoomForMore) {
    constexpr int hair = 5;
    saved().Characterdata.Cos_isMyHair = hair;
    costumes(CostumeKind::Hair).setRank(hair, 11);
    needs.St_isHungry = 100;
    // A value below zero is shown as 0 and also corrected in the save data. Fun keeps its maximum
    // of 100, as the hair makes room for fullness alone.
    needs.St_isFun = -3;
    keep(Reward::hair(hair));  // one more of what is worn
    EXPECT_EQ(says("TextisHungryNum"), "100/112");
    EXPECT_EQ(says("TextisFunNum"), "0/100");
    EXPECT_EQ(needs.St_isFun, 0);
}

// "two" comes 0.1 seconds after "one" and joins it. "three" comes 0.5 seconds after "two", which
// is too late to belong to them, so it clears both away.
TEST_F(NeedsTest, BubblesOfOneMomentStandTogether) {
    Popups& popups = *hub().popups;
    popups.SpawnObject(Bubble::AtHome, Icon::Hygiene, "one");
    run(0.1);
    popups.SpawnObject(Bubble::AtHome, Icon::Hygiene, "two");
    EXPECT_EQ(bubbles("TalkBubbles"), "one, two");
    run(0.5);
    popups.SpawnObject(Bubble::AtHome, Icon::Hygiene, "three");
    EXPECT_EQ(bubbles("TalkBubbles"), "three");
    // Bubbles run on their own clock: with game time held, "three" is still there after 2.9
    // seconds and gone after 3.1.
    const TimeHold hold;
    run(2.9);
    EXPECT_EQ(bubbles("TalkBubbles"), "three") << "for its own three seconds";
    run(0.2);
    EXPECT_EQ(bubbles("TalkBubbles"), "");
}

TEST_F(NeedsTest, BubblesComeOnlyWhereTheyAreWelcome) {
    Popups& popups = *hub().popups;
    popups.Trs_JustTalkNotice();
    // The setting silences the bubble at home but not the bird. The bird's second, identical
    // remark adds nothing while the first still stands.
    saved().Settingdata.Setting_SmallTalk = false;
    popups.SpawnObject(Bubble::AtHome, Icon::Hygiene, "small talk");
    popups.SpawnObject(Bubble::Bird, 0, "Tweet!");
    popups.SpawnObject(Bubble::Bird, 0, "Tweet!");
    EXPECT_EQ(bubbles("TalkBubbles"), "");
    EXPECT_EQ(bubbles("Trs_TalkNotice_chick"), "Tweet!") << "once is enough";

    // A remark made while the strip is hidden isn't kept for later, and the old "Tweet!" is gone
    // too when the strip returns.
    part("TrsReal_TalkNotice_chick").hide();
    popups.SpawnObject(Bubble::Bird, 0, "Nobody hears me.");
    part("TrsReal_TalkNotice_chick").show();
    EXPECT_EQ(bubbles("Trs_TalkNotice_chick"), "") << "what was said before is over";
}

TEST_F(NeedsTest, OutdoorsThreeBubblesStandAtMost) {
    Popups& popups = *hub().popups;
    popups.Trs_JustTalkNotice();
    popups.SpawnObject(Bubble::Outdoors, Icon::Money, "one");
    popups.SpawnObject(Bubble::Bird, 0, "Tweet!");
    // Five bubbles compete for three places. "Tweet!" is older than "two" and yet stays, so a tip
    // makes way for newer tips before the bird does.
    for (const char* tip : {"two", "three", "four"}) popups.SpawnObject(Bubble::Outdoors, Icon::Money, tip);
    EXPECT_EQ(bubbles("Trs_TalkNotice_chick"), "Tweet!, three, four");
    run(4.9);
    EXPECT_EQ(bubbles("Trs_TalkNotice_chick"), "Tweet!, three, four") << "each has its own time";
    // Different remarks of the bird don't count as repeats. Three of them fill the strip and push
    // out the tips and "Tweet!" alike.
    for (const char* remark : {"Growth (79%)", "Growth (85%)", "Growth (92%)"})
        popups.SpawnObject(Bubble::Bird, 0, remark);
    EXPECT_EQ(bubbles("Trs_TalkNotice_chick"), "Growth (79%), Growth (85%), Growth (92%)");
}

TEST_F(NeedsTest, IconsFlyWhileGameTimeStandsStill) {
    const TimeHold hold;
    const auto flying = [] {
        const auto& icons = layer("hud").find("FlyingIcons")->children();
        return std::ranges::count_if(icons, [](auto& icon) { return icon->shown(); });
    };
    // The second round has to reuse the icons of the first, which are hidden after landing. New
    // ones would leave six children instead of three. The scale of PosGM must also be back at 1
    // after each round.
    for (int round = 0; round < 2; ++round) {
        flyMoney(part("UI_Bot_Phone"), 3);
        EXPECT_EQ(flying(), 3);
        run(2.1);
        EXPECT_EQ(flying(), 0);
        EXPECT_EQ(part("PosGM").scale(), Vec2(1, 1));
    }
    EXPECT_EQ(layer("hud").find("FlyingIcons")->children().size(), 3u) << "they are used again";
}

}  // namespace
