/*
 * Tests the sound effects and the short notices of the running game. The fixture takes both
 * objects from the hub. A test calls them, lets game time pass with run() and then reads what the
 * sound channels play or what the notice shows, so the outcome depends on the order of calls and
 * on the seconds between them.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/sound/Sound.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/SimpleNotice.h"
#include "ui/effects/AudioControll.h"

namespace {

struct SoundsAndToastsTest : GameTest {
    // Bound while the fixture is built. Its base GameTest is complete by then, so hub() can be
    // asked.
    AudioControll& audio = *hub()._audio;
    SimpleNotice& toast = *hub().ObjSimpleNotice;
    std::string effect() { return sound().playing(Source::Effect); }
};

TEST_F(SoundsAndToastsTest, AnEffectThatIsHeardAloneSilencesOthersUntilItEnds) {
    audio.effectSettingOnly(Sfx::Fanfare);
    audio.effectSetting(Sfx::Click);
    audio.BotUISetting(Sfx::Click);
    EXPECT_EQ(effect(), "effect/12");
    EXPECT_EQ(sound().playing(Source::Bottom), "");
    // A tenth of a second past the end of the clip, when a click gets through again.
    run(sound().length("effect/12") + 0.1);
    audio.effectSetting(Sfx::Click);
    EXPECT_EQ(effect(), "effect/1");

    audio.effectSettingOnly(Sfx::Ticking);  // goes on and on
    run(20);
    audio.effectSetting(Sfx::Click);
    EXPECT_EQ(effect(), "effect/8");
    // Twenty seconds did not free the channel from the ticking. Silence, asked for in the same
    // way, does.
    audio.effectSettingOnly(Sfx::Silence);
    EXPECT_EQ(effect(), "");
    audio.effectSetting(Sfx::Click);
    EXPECT_EQ(effect(), "effect/1");
}

TEST_F(SoundsAndToastsTest, SoundsAreMutedAsThePlayerSetThem) {
    saved().Settingdata.Setting_EffectSound = false;
    audio.muteAsSet();
    EXPECT_FALSE(sound().muted(Source::Music));
    for (Source source : {Source::Effect, Source::Phone, Source::Bottom, Source::Bottom2, Source::Chooser})
        EXPECT_TRUE(sound().muted(source));
}

TEST_F(SoundsAndToastsTest, ANewToastTakesThePlaceOfTheOldAndStaysItsTwoSeconds) {
    const TimeHold hold;
    const auto says = [&] { return toast.object().find("text_content")->get<Text>().markup(); };
    toast.SimpleNoticeSetting("one", Emblem::Warning, true);
    EXPECT_EQ(effect(), "effect/5");
    run(1.5);
    toast.SimpleNoticeSetting("two", 10'000, false);
    EXPECT_EQ(effect(), "effect/5");
    // By now 3.7 seconds have passed since the first toast, but 2.2 since the second. A timer left
    // over from the first would have hidden it already.
    run(2.2);
    EXPECT_TRUE(toast.object().shown());
    EXPECT_EQ(says(), "two");
    run(0.3);
    EXPECT_FALSE(toast.object().shown());
}

TEST_F(SoundsAndToastsTest, AToastMovesOffTheWindowThatOpensUnderIt) {
    toast.SimpleNoticeSetting("Hello", Emblem::NewWeek, false);
    run(0.1);
    EXPECT_FALSE(toast.object().get<Box>().wears("high"));
    hub().PC_->object().show();
    run(0.1);
    EXPECT_TRUE(toast.object().get<Box>().wears("high"));
}

}  // namespace
