/*
 * Plays talks, questions and whole scenes on the stage and checks what the player sees and what is
 * left afterwards. Small coroutines write words into a string, so the order of steps can be read
 * from it, and log messages above Info are gathered in a second string. A talk may carry a code,
 * and what was registered for that code with after follows once the talk is read. Taps and time
 * are given by hand, so a scene moves on only through tap, readLine or run.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/base/Log.h"
#include "engine/text/TextLayout.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "hub/Guide.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/RealSelect.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

struct ScenesTest : GameTest {
    CStringAni& box = *hub().CString_;
    isPlayerState& player = *hub().Player_isMe;
    std::string story;
    std::string complaints;
    // Declared after complaints and thus destroyed before it, so a late message cannot be written
    // into a string that is gone.
    std::shared_ptr<void> ear = hearLog([this](LogLevel level, std::string_view message) {
        if (level != LogLevel::Info) complaints.append(message).append("\n");
    });

    std::string says() { return withoutMarkup(box.object().find("Text_Talkbox")->get<Text>().markup()); }
    // Calls the button's action directly, without asking whether something lies over it, then lets
    // a moment pass for the scene to react.
    void tap(std::string_view name = "BtnTalkPanel") {
        layer("talk").find(name)->get<Tappable>().onTap();
        run(0.04);
    }
    // Meant for a talk of one line that is still being typed: the first tap brings out the rest
    // and the second closes it.
    void readLine() {  // whole, and on
        tap();
        tap();
    }
};

// The line is taken by value because the routine goes on after the caller's argument is gone. The
// story is a reference and has to outlive the routine; it is written only when the talk has been
// read to its end.
Routine talkAndTell(std::string line, std::string& story) {
    co_await stage().talk("Bob", {line});
    story += line + " ";
}
Routine waitAndTell(std::string& story) {
    co_await seconds(1);
    story += "step ";
}

TEST_F(ScenesTest, ATapBringsTheRestOfALineAndTheNextOneLeadsOn) {
    saved().Characterdata.Me_Name = "<b>Ann</b>";
    box.CstringTextSetting_realE({"Hello# {name}", std::string(200, 'o')}, "Bob");
    // The # comes out as a comma, and the tags in the player's name appear as plain letters and
    // are not taken for markup.
    EXPECT_EQ(says(), "Hello, <b>Ann</b> ▼");
    // A second is enough for the short line to be typed, so the next tap already leads on to the
    // long one.
    run(1);
    tap();
    EXPECT_EQ(says(), std::string(200, 'o') + " ▼");
    // The 200 letters are not out yet, so this tap only completes the line, and the talk goes on
    // until the next one.
    tap();
    EXPECT_TRUE(box.talking());
    tap();
    EXPECT_FALSE(box.talking());
    EXPECT_FALSE(box.object().shown());
}

// One tap is enough to go on once a line is out.
TEST_F(ScenesTest, EveryLanguageIsTypedLetterByLetterAsReadersCountThem) {
    // Types four copies of the line for the given time, then taps once. If the talk is over, the
    // line was out; if it was still being typed, the tap has only completed it and the result is
    // false.
    const auto isOut = [this](int language, const std::string& line, double after) {
        TextSetting::ChangeLanguage(language);
        box.CstringTextSetting_realE({line + line + line + line}, "Bob");
        run(after);
        EXPECT_TRUE(box.object().find("Text_Talkbox")->get<Text>().fits()) << line;
        tap();
        return !box.talking();
    };
    // Language, line and the seconds that four copies need, tested a twentieth of a second to
    // either side. The Thai line takes as long as the English one, as marks above and below a
    // letter are typed together with it.
    const std::tuple<int, const char*, double> lines[]{{1, "She sells a shell shop.", 0.54},
                                                       {2, "ที่นี่มีน้ำดื่มฟรีทุกวันนะครับผมครับ", 0.54},
                                                       {5, "すもももももももものうち。もももだよ。もも", 0.46},
                                                       {0, "간장 공장 공장장은 강 공장장이고 된장", 1},
                                                       {4, "好！", 0.35}};
    for (auto& [language, line, length] : lines) {
        EXPECT_FALSE(isOut(language, line, length - 0.05)) << line;
        EXPECT_TRUE(isOut(language, line, length + 0.05)) << line;
    }
}

TEST_F(ScenesTest, ANewTalkTakesThePlaceOfTheOldAndOfWhatWouldFollowIt) {
    stage().after(1001, [this] { story += "old "; });
    // The routine waits in its own talk, which the next one pushes aside, so it never gets to
    // write its word.
    stage().play(talkAndTell("one", story));
    box.CstringTextSetting_realE({"two"}, "Bob", 1001);
    // Replaces the talk with code 1001 before that was read, so what was registered for 1001 must
    // not run either.
    box.CstringTextSetting_realE({"three"}, "Bob");
    readLine();
    run(0.1);
    EXPECT_EQ(story, "");
}

TEST_F(ScenesTest, WhatFollowsATalkOutlastsItsPanelAndAStopOfThePlayer) {
    // What follows may be a routine, as here, or a plain call, as for 1002. Code 1003 is left
    // unregistered to bring out the complaint.
    stage().after(1001, [this] { return waitAndTell(story); });
    stage().after(1002, [this] { story += "call "; });
    for (int code : {1001, 1002, 1003}) {
        box.CstringTextSetting_realE({"Well?"}, "Bob", code);
        readLine();
        // Stopping the player's own routines right after the talk must not stop what follows it,
        // which still has a second to wait.
        GameManager::GM_->StopCor();
        run(1.1);
    }
    EXPECT_EQ(story, "step call ");
    EXPECT_EQ(complaints, "nothing follows a talk with code 1003\n");
}

Routine offerTea() {
    co_await stage().talk("Ann", {"Sit down."});
    // This text stays up without being tapped away, so that the question can still be read while
    // the answers are shown.
    co_await hub().CString_->Cor_JustTextSetting2("Bob", "Tea or milk?", 0.01);
    co_await stage().ask({"Tea", "Milk"});
}

TEST_F(ScenesTest, AQuestionStandsOverItsAnswers) {
    stage().play(offerTea());
    readLine();
    run(1);
    EXPECT_TRUE(hub().RSelect->object().shown());
    EXPECT_EQ(says(), "Tea or milk?");
}

// Adds a full scene with a hidden sign, a moved camera and a person called in, so that its end can
// be compared with the state before.
struct PlayTest : ScenesTest {
    Object& sign = layer("hud").add("sign");
    Ref<EmtyNPC> friendly;

    // The mode is set before the scene starts, because that is the state which has to come back at
    // the end.
    void begin() {
        hub().MM->HouseFirstSetting();
        player.MyMode = isPlayerState::Outdoors;
        stage().play(setUp());
    }
    Routine setUp() {
        stage().takePlayer();
        stage().hide(sign);
        stage().look({9, 9});
        // Kept as a Ref, which reads false once the stage has sent the person away.
        friendly = stage().enter({1, 1});
        EXPECT_TRUE(GameManager::GM_->UseFur);
        co_return;
    }
    // Goes through what setUp has changed, and also makes sure that no leftover panel catches a
    // touch in the middle of the screen and that both talk windows are closed.
    void expectAllAsBefore() {
        EXPECT_EQ(player.MyMode, isPlayerState::Outdoors);
        EXPECT_FALSE(GameManager::GM_->UseFur);
        EXPECT_FALSE(GameManager::CameraStop);
        EXPECT_TRUE(sign.shown());
        EXPECT_FALSE(friendly);
        EXPECT_EQ(canvas().touch.at({540, 1000}), nullptr);
        EXPECT_FALSE(box.object().shown());
        EXPECT_FALSE(hub().RSelect->object().shown());
    }
};

Routine answer(std::string& story) {
    // The result is the index of the answer, so No writes 1. The talk started next carries code
    // 1002 and hands the scene on to whatever is registered for it.
    story += std::to_string(co_await stage().ask({"Yes", "No"})) + " ";
    hub().CString_->CstringTextSetting_realE({"I see."}, "Bob", 1002);
}

TEST_F(PlayTest, AfterItsLastStepEverythingIsAsBefore) {
    stage().after(1001, [this] { return answer(story); });
    stage().after(1002, [this] { return waitAndTell(story); });
    begin();
    // Begun in the same moment as the setup ends, so the scene has a talk to wait for and is not
    // put away yet.
    box.CstringTextSetting_realE({"Well?"}, "Bob", 1001);
    run(10);
    readLine();
    // Ten quick taps on alternating answers must count as one choice, the first, which is why the
    // story holds a single 1.
    for (int i = 0; i < 10; ++i) tap(i % 2 == 0 ? "Img_TalkBox1" : "Img_TalkBox0");
    run(1);
    readLine();
    // Between the talk and its last step the scene still runs, so the sign has to stay hidden.
    EXPECT_FALSE(sign.shown());
    run(1.1);
    EXPECT_EQ(story, "1 step ");
    expectAllAsBefore();
}

Routine failInTheDark() {
    co_await hub().CString_->Cor_JustTextSetting2("Bob", "Oh!", 0.01);
    co_await hub().Panel_Black->FadeIn();
    // Thrown while the screen is black, so clearing up also has to take away the dark panel.
    throw std::runtime_error("the place is gone");
}

TEST_F(PlayTest, ASceneThatIsEndedOrFailsLeavesNothingBehind) {
    begin();
    stage().play(answer(story));
    run(1);
    // Ends the scene while its question is still open and nobody has answered.
    stage().end();
    run(0.1);
    expectAllAsBefore();

    stage().after(1001, [] { return failInTheDark(); });
    begin();
    box.CstringTextSetting_realE({"Well?"}, "Bob", 1001);
    readLine();
    run(2.5);
    expectAllAsBefore();
    // The whole string is compared, so ending the first scene by hand must not have logged
    // anything, and the failure must be reported once.
    EXPECT_EQ(complaints, "ControllCenter/5Stage: the place is gone\n");

    hub().MM->change(failInTheDark());  // on the way somewhere else
    run(2.5);
    expectAllAsBefore();

    complaints.clear();
    // No scene is running any more, so taking the player has to complain. The messages were
    // cleared before to tell this one from earlier ones.
    stage().takePlayer();
    EXPECT_NE(complaints.find("outside a scene"), complaints.npos);
}

Routine live(std::string& story) {
    story += "home ";
    co_return;
}

TEST_F(PlayTest, WhoMovesHouseMeetsTheAgentAndLivesOn) {
    hub().MM->HouseFirstSetting();
    // The routine that life at home starts with; the single word in the story at the end shows
    // that it ran once, after the move.
    GameManager::GM_->homeLife = [this] { return live(story); };
    const Ref<Place> old = hub().MM->home;
    hub().MM->MoveToMove(2);
    run(4);
    // The old home must be destroyed by now and the new one in place, while the upper part of the
    // display is still hidden for the agent's scene.
    EXPECT_FALSE(old);
    EXPECT_EQ(hub().MM->home->Num_Room, homeIn(2));
    EXPECT_FALSE(hub().UI_Top_All->shown());
    readLine();
    run(2);
    EXPECT_TRUE(layer("world").find("EmtyNPC"));
    run(8);
    // The agent has left, and only then are the display and the home mode back.
    EXPECT_FALSE(layer("world").find("EmtyNPC"));
    EXPECT_TRUE(hub().UI_Top_All->shown());
    EXPECT_EQ(player.MyMode, isPlayerState::Home);
    EXPECT_EQ(story, "home ");
}

Routine follow(std::string& story) {
    story += std::to_string(co_await guide().next(Event::AppOpened)) + " ";
    // With Then::Scene the waiting scene takes the event over, so guide().on reports true; the
    // plain wait above leaves it to others.
    co_await guide().next(Event::Eats, Guide::Then::Scene);
    story += "eats ";
}

TEST_F(ScenesTest, ScenesWaitForWhatThePlayerDoesAndMayTakeItOver) {
    int heard = 0;
    // Listens to everything without taking anything, since four events never get past 10. The
    // count of 4 shows that an event taken by a scene is heard here too.
    guide().listen(hub(), [&](Event, int) { return ++heard > 10; });
    Object& passerBy = layer("world").add("passer-by");
    guide().listen(passerBy.add<Component>(), [](Event, int) { return true; });
    // The destroyed listener would have taken every event; the first on returning false proves
    // that it is no longer asked.
    passerBy.destroy();
    stage().play(follow(story));
    // The scene is still waiting for an app to open, so this meal passes it by.
    EXPECT_FALSE(guide().on(Event::Eats));
    EXPECT_FALSE(guide().on(Event::AppOpened, 7));
    // Gives the scene time to wake up and begin waiting for the meal, without which the next event
    // would be missed.
    run(0.1);
    EXPECT_TRUE(guide().on(Event::Eats));
    // The wait was for one event only, so a second meal is no longer taken.
    EXPECT_FALSE(guide().on(Event::Eats));
    run(0.1);
    EXPECT_EQ(story, "7 eats ");
    EXPECT_EQ(heard, 4);
}

}  // namespace
