/*
 * Drives the dialogs that ask, tell or take an answer, partly through their own methods and partly
 * through key and text events that the app handles in a tick. The tests register their own codes
 * from 1000 on, with handlers that count their calls, to see that an action happens once. The back
 * key depends on the order in which windows were opened, and a dialog keeps its place on top until
 * it is closed. The disk test puts an obstacle into the data folder and follows the warning up to
 * closing the app.
 */
#include "GameTest.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/Input.h"
#include "engine/sound/Sound.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "home/bag/NewCosInven.h"
#include "hub/hud/BuffAlert.h"
#include "hub/hud/ResultPanel.h"
#include "phone/chat/ProfileSetting.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/InputControll.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"

namespace {

struct QuestionsTest : GameTest {
    NoticeDialog& notice = *hub().notice;
    InputControll& input = *hub().InputCont;

    QuestionsTest() { TextSetting::ChangeLanguage(1); }

    static std::string asked() { return hub().notice->object().find("TextContent")->get<Text>().markup(); }
    bool asks() const { return notice.object().shown(); }

    // The event only waits in the queue until the tick handles it. The leading :: picks the
    // platform's input, since the fixture has a member of the same name for the dialog.
    void press(Key key) {
        ::input().add(KeyEvent{key});
        app->tick();
    }
    // A hidden button can't be tapped by a player, so further taps in a loop do nothing once the
    // button is gone.
    void tap(Object& button) {
        if (button.shown()) button.get<Button>().onTap();
    }
    // Types an answer and says OK
    void answer(int kind, const std::string& text) {
        input.InputSetting(kind, "");
        ::input().add(TextEvent{text});
        press(Key::Enter);
    }
};

// Five quick taps run the handler once. The notice is then opened again to show that closing runs
// the other handler and leaves done at 1.
TEST_F(QuestionsTest, ANoticeDoesWhatItsCodeSaysOnce) {
    int done = 0, left = 0;
    notice.codes.add(Notice{1000}, {.ok = [&] { ++done; }, .close = [&] { ++left; }});
    Object &ok = *notice.object().find("NomalNotice_OK"), &close = *notice.object().find("ImgNoticeExitBtn");
    notice.NomalNoticeSetting(Notice{1000}, "Really?");
    for (int i = 0; i < 5; ++i) tap(ok);
    EXPECT_EQ(done, 1);
    notice.NomalNoticeSetting(Notice{1000}, "Really?");
    for (int i = 0; i < 5; ++i) tap(close);
    EXPECT_EQ(done, 1);
    EXPECT_EQ(left, 1);
}

TEST_F(QuestionsTest, WhoDoesntJoinOrResetGoesOnWithoutASound) {
    for (Notice question : {Notice::JoinClub, Notice::ResetOutfit}) {
        notice.NomalNoticeSetting(question, "Really?");
        // The harp gives the effect source a known sound. Another effect played on leaving would
        // change the name that is compared below.
        sfx(Sfx::Harp);
        const std::string before = sound().playing(Source::Effect);
        notice.NomalNotice_Exit();
        EXPECT_EQ(sound().playing(Source::Effect), before);
    }
}

// A later message must not replace the update notice, or its OK would let the player go on.
TEST_F(QuestionsTest, NobodyGetsPastTheUpdate) {
    notice.NomalNoticeSetting(Notice::Update, "A new version!");
    notice.NomalNoticeSetting(Notice::Message, "There is no network.");
    EXPECT_EQ(asked(), "A new version!");
}

TEST_F(QuestionsTest, ARefusalThatFollowsANoticeIsSeen) {
    // The handler opens a new notice while the OK of the old one is still being handled. That OK
    // must not close the new notice, which would then never be seen.
    notice.codes.add(Notice{1000}, {.ok = [&] { notice.NomalNoticeSetting(Notice::Message, "It is in use."); }});
    notice.NomalNoticeSetting(Notice{1000}, "Throw it away?");
    notice.NomalNotice_OK();
    EXPECT_TRUE(asks());
    EXPECT_EQ(asked(), "It is in use.");
    EXPECT_FALSE(notice.object().find("ImgNoticeExitBtn")->shown());
    notice.NomalNotice_OK();
    EXPECT_FALSE(asks());
}

TEST_F(QuestionsTest, TheBackKeyClosesWhatIsOnTopAndThenAsksWhetherToQuit) {
    int closed = 0;
    const BackKey mine{1000};
    // An OpenWindow holds its back-key state until it is reset. Resetting the lower one first must
    // leave the upper one in charge.
    std::optional<OpenWindow> below(BackKey::Phone), window(mine);
    hub().backKey->states.add(mine, [&] {
        // The handler has to give up the window itself. Otherwise its state would stay on top and
        // the next press would come here again instead of asking about quitting.
        ++closed;
        window.reset();
    });
    below.reset();  // windows close in any order
    BuffAlert::Btn_buffAlert(BonusBadges::Work::Job);
    // The presses undo things from the top down: the buff alert, the name input, the test's
    // window, and then the quit question appears and is dismissed. closed stays 0 until the
    // dialogs above the window are gone.
    press(Key::Back);
    EXPECT_FALSE(hub()._trsBG->object().shown());
    input.InputSetting(InputControll::PlayersName, "");
    press(Key::Back);
    EXPECT_FALSE(input.object().shown());
    EXPECT_EQ(closed, 0);
    press(Key::Back);
    EXPECT_EQ(closed, 1);
    press(Key::Back);
    EXPECT_EQ(asked(), T::S(538));
    press(Key::Back);
    EXPECT_FALSE(asks());
}

TEST_F(QuestionsTest, ADiskThatRefusesIsToldOnceAndBeforeQuitting) {
    // A folder stands where the temporary file of the save should go, so writing fails. It holds
    // another folder, so it isn't empty and can't simply be replaced.
    const auto inTheWay = dataFolder() / "GoodsData.json.tmp";
    std::filesystem::create_directories(inTheWay / "full");
    save(saved().Goodsdata);
    // Each call to finishWriting() tries the refused save again. The short run afterwards lets the
    // app show the notice.
    const auto tryToSave = [&](int times) {
        while (times-- > 0) saved().finishWriting();
        run(0.1);
    };
    // Two failures stay silent and three more bring the notice. After it is confirmed, another
    // three don't repeat it.
    tryToSave(2);
    EXPECT_FALSE(asks()) << "it may be busy for a moment";
    tryToSave(3);
    EXPECT_EQ(asked(), T::S2(1093));
    notice.NomalNotice_OK();
    tryToSave(3);
    EXPECT_FALSE(asks());
    // The first attempt to close is held back to tell that the save failed, and the second goes
    // through. Once the disk takes the save, closing works at once and the quit question loses its
    // extra text.
    EXPECT_FALSE(app->mayClose());
    EXPECT_EQ(asked(), T::S(538) + "\n\n" + T::S2(1094));
    EXPECT_TRUE(app->mayClose()) << "the question has been read";
    press(Key::Back);
    std::filesystem::remove_all(inTheWay);
    tryToSave(1);
    EXPECT_TRUE(app->mayClose());
    press(Key::Back);
    EXPECT_EQ(asked(), T::S(538));
}

TEST_F(QuestionsTest, NamesAreTakenWithoutWhatNoNameHolds) {
    const std::string& name = saved().Characterdata.Me_Name;
    answer(InputControll::PlayersName, "Anna Maria 🐦!");
    EXPECT_EQ(name, "AnnaMaria");
    EXPECT_FALSE(input.object().shown());

    // "Maximiliana" has 11 letters, one too many, and the bird between spaces leaves no letter at
    // all. Both refusals keep the input open and the old name in place.
    const std::pair<const char*, std::string> refusals[]{{"Maximiliana", T::S(283)},
                                                         {" 🐦 ", T::S(10) + "\n" + T::S(21)}};
    for (auto& [typed, why] : refusals) {
        answer(InputControll::PlayersName, typed);
        EXPECT_EQ(asked(), why);
        EXPECT_TRUE(input.object().shown()) << "the player can try again";
        notice.NomalNotice_OK();
    }
    EXPECT_EQ(name, "AnnaMaria");
}

TEST_F(QuestionsTest, PetsHaveNamesOfTheirOwnAndFriendsCanLoseTheirs) {
    PetList::PetDataDic["a"].Name = "Mochi";
    PetList::PetDataDic["b"].Name = "Bean";
    // This picks the pet that gets the name. "Mochi" belongs to pet a and is refused, while
    // "Pepper" is free.
    hub().inventory->NowGetNum_pet = "b";
    answer(InputControll::PetsName, "Mochi");
    EXPECT_EQ(asked(), "Name already taken!");
    notice.NomalNotice_OK();
    answer(InputControll::PetsName, "Pepper");
    EXPECT_EQ(PetList::PetDataDic["b"].Name, "Pepper");

    auto& names = saved().NPCInfodata.Name;
    names = {"", "Sunny"};
    hub().profile->NowUID = 1;
    // Unlike the player, a friend may be given an empty name, which clears the old one.
    answer(InputControll::FriendsName, "");
    EXPECT_EQ(names[1], "");
    // The pet list is static and would carry these pets into later tests.
    PetList::PetDataDic.clear();
}

TEST_F(QuestionsTest, AResultPaysOnce) {
    int paid = 0;
    hub().Panel_Result->kinds.add(ResultKind{1000}, [&] { ++paid; });
    hub().Panel_Result->Kind_Result = ResultKind{1000};
    hub().Panel_Result->object().show();
    // The exit button is tried three times, as by an impatient player, but the result's handler
    // runs once.
    for (int i = 0; i < 3; ++i) tap(*hub().Panel_Result->object().find("Exit_Result"));
    EXPECT_EQ(paid, 1);
}

TEST_F(QuestionsTest, PanelsAreMadeOnceAndGoWithTheirVeil) {
    TrsBG& panels = *hub()._trsBG;
    int made = 0;
    panels.panels.add(Popup{1000}, {"ui/close", [&](Object&) { ++made; }});
    panels.panels.add(Popup{1001}, {"ui/close"});
    // The first panel is opened, hidden with the veil and opened again later. Its setup runs only
    // the first time, so made stays 1, and it must not reappear beside the second panel.
    panels.TrsBGFirstSetting(Popup{1000});
    panels.object().hide();
    panels.TrsBGFirstSetting(Popup{1001});
    const auto shown = std::ranges::count_if(panels.object().children(), [](auto& panel) { return panel->shown(); });
    EXPECT_EQ(shown, 1);
    panels.TrsBGFirstSetting(Popup{1000});
    EXPECT_EQ(made, 1);
    panels.object().hide();
    // An unknown popup throws before the veil is shown, so the player isn't stuck behind it.
    EXPECT_THROW(panels.TrsBGFirstSetting(Popup{2000}), std::out_of_range);
    EXPECT_FALSE(panels.object().shown()) << "nobody is left behind a veil without a panel";
}

}  // namespace
