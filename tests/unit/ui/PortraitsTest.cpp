/*
 * Checks two portraits built from templates: the head with its love bar and level words, and the
 * moving figure. The head takes its words from the saved name, the sweetheart flag and the love
 * value, so these are set before HeadSetting is called. The figure's hand is measured before and
 * after time passes, to show that hiding stops it and showing starts it from rest.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"
#include "phone/chat/ProfileSetting.h"
#include "ui/portraits/HeadLove.h"
#include "ui/portraits/ImgPlayerAnim.h"

namespace {

using PortraitsTest = GameTest;

TEST_F(PortraitsTest, SweetheartsHaveLevelsOfTheirOwnAndASecondBar) {
    constexpr int friendly = 7;
    auto& head = templates().create("ui/head-love", layer("windows"));
    head.show();
    saved().Characterdata.Me_Name = "Ann";
    saved().NPCInfodata.NPCLove.at(friendly) = true;
    // The profile must point at the same friend whose flag is set above, as the head is not given
    // this number itself.
    hub().profile->NowUID = friendly;
    for (auto [love, level] : {std::pair{400, 484}, {700, 104}, {900, 108}, {1100, 485}, {1300, 486}}) {
        head.get<HeadLove>().HeadSetting(HeadLove::Me, -1, static_cast<float>(love));
        // Markup is taken off so that the comparison holds for the words alone.
        const std::string words = withoutMarkup(head.find("text_Name")->get<Text>().markup());
        EXPECT_EQ(words, "Ann" + T::W(455) + " " + T::W(level) + " ♥" + wholeNumber(love));
        EXPECT_TRUE(head.find("Bar_love")->shown());
        // The second bar starts at 500 and spans 1000: 1300 gives 0.8, and 400 gives -0.1, as the
        // part is not cut off at zero.
        EXPECT_FLOAT_EQ(head.find("Bar_love")->get<Level>().part, static_cast<float>(love - 500) / 1000);
    }
}

TEST_F(PortraitsTest, APortraitMovesOnlyWhileItIsShownAndBeginsAtRest) {
    auto& portrait = templates().create("ui/portrait", layer("windows"));
    const auto hand = [&] { return portrait.find("hand0")->position(); };
    const Vec2 start = hand();
    portrait.get<ImgPlayerAnim>().AnimSetting(ImgPlayerAnim::Cheer, 7);
    run(0.2);
    // The animation was set while the portrait was hidden, so time passes without moving the hand.
    EXPECT_EQ(hand(), start);

    portrait.show();
    // Measured anew after showing, as this is the rest that the later positions are compared with.
    const Vec2 rest = hand();
    portrait.get<ImgPlayerAnim>().AnimSetting(ImgPlayerAnim::Cheer, 7);
    run(0.2);
    EXPECT_GT(hand().y, rest.y + 5);
    portrait.hide();
    portrait.show();
    // Hiding and showing again drops the movement under way; no time runs in between, so the hand
    // must be exactly at rest.
    EXPECT_EQ(hand(), rest);
}

}  // namespace
