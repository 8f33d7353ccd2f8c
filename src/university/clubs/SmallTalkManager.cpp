/*
 * Runs the campus board and its one answer a week. The list leads to ContentAllOpen(), which
 * remembers the thread in Index, and both the redraw and answer() work on that thread. The rest of
 * the state is saved: STalk_step tells how far a thread has come, STalk_cm holds its current
 * answer, and WeekSTalk locks all threads once one is answered. An answer never moves the step
 * itself; smallTalkNewWeek() does that and opens the board again.
 */
#include "university/clubs/SmallTalkManager.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "economy/rewards/LuckyTicket.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/List.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "life/Calendar.h"
#include "phone/PhoneControll.h"
#include "phone/calls/DummyMessage.h"
#include "university/clubs/ObjSmallTalk.h"

namespace {

DummyMessage& screen() { return hub().PC_->window(PhoneApp::CampusBoard)->get<DummyMessage>(); }

// “Answered this week” “You can send one reply a week.”
std::string weeklyStatus() { return saved().ClubData.WeekSTalk ? "<color=#FF0000>✔</color> " + T::W(628) : T::S2(39); }

}  // namespace

bool SmallTalkManager::waits() {
    const ClubData& board = saved().ClubData;
    // Only the threads in use are looked at. The saved arrays are indexed by talk number and not
    // by row, so they must reach at least to 39.
    return !board.WeekSTalk &&
           std::ranges::any_of(NowUseIndex, [&](int talk) { return board.STalk_step.at(talk) < steps; });
}

// A finished thread has step 5 or more, while its posts are numbered 0 to 4.
int SmallTalkManager::stepOf(int talk) { return std::min(saved().ClubData.STalk_step.at(talk), steps - 1); }

// This week's answer counts already.
std::string SmallTalkManager::GetSmallTalkHeartString(int talk) {
    const ClubData& board = saved().ClubData;
    // At step 2 with an answer given, three hearts are green and two are pale. A finished thread
    // keeps its answer and so counts more than five, but the loop draws only five.
    const int answered = board.STalk_step.at(talk) + (board.STalk_cm.at(talk) != None ? 1 : 0);
    std::string hearts;
    for (int heart = 0; heart < steps; ++heart)
        hearts += heart < answered ? "<color=#4FA23F>♥</color>" : "<color=#CFC3B5>♥</color>";
    return hearts;
}

void SmallTalkManager::bind(Binder& b) {
    b("scroller", scroller);
    b("text_Nick", text_Nick);
    b("text_contentall", text_contentall);
    b("text_ex", text_ex);
    b("TextObjComent", TextObjComent);
    b("ObjComent", ObjComent);
    b("ObjComentWindow", ObjComentWindow);
    b("objsmallComent", objsmallComent);
    // Box 0 is the kind answer and box 1 the awkward one, matching the two texts that
    // ContentAllOpen() sets.
    b("ObjComentWindow0", [this] { answer(Kind); });
    b("ObjComentWindow1", [this] { answer(Awkward); });
}

void SmallTalkManager::STalkFirstSetting() {
    text_ex[0]->set(weeklyStatus());
    scroller->show(std::ssize(NowUseIndex), [this](Object& cell, int row) {
        // The row is only a position: row 2 is talk 8. The tap needs the talk, so that is what it
        // captures.
        const int talk = NowUseIndex.at(row);
        cell.get<ObjSmallTalk>().ObjSmallTalkFirstSetting(ObjSmallTalk::Post, talk);
        cell.get<Tappable>().onTap = [this, talk] {
            sfx(Sfx::Click);
            screen().TapSetting(DummyMessage::OneSmallTalk);
            ContentAllOpen(talk);
        };
    });
}

void SmallTalkManager::ContentAllOpen(int talk) {
    Index = talk;
    text_contentall->set(ObjSmallTalk::post(talk));
    TextObjComent[0]->set(T::STalk_t(talk, stepOf(talk)));
    TextObjComent[1]->set(T::STalk_f(talk, stepOf(talk)));
    // Keeps the kind answer from having a fixed place. Each box keeps its own text and handler, so
    // the shuffle changes nothing else.
    ObjComentWindow[dice().below(2)]->object().toFront();
    ObjComentWindowSetting();
}

void SmallTalkManager::ObjComentWindowSetting() {
    const ClubData& board = saved().ClubData;
    const int given = board.STalk_cm.at(Index);
    // WeekSTalk is left out on purpose of this test: a thread nobody answered still shows both
    // answers after the week's reply went elsewhere, only in their “rest” look.
    const bool open = board.STalk_step.at(Index) < steps && given == None;
    text_ex[1]->set(weeklyStatus());
    text_Nick->set(format("{0}\n{1}", ObjSmallTalk::poster(Index), GetSmallTalkHeartString(Index)));
    ObjComent[0]->setShown(open);
    ObjComent[1]->setShown(!open);
    for (auto& window : ObjComentWindow) window->wear("rest", board.WeekSTalk);
    objsmallComent[0]->ObjSmallTalkFirstSetting(ObjSmallTalk::Comment, Index);
    objsmallComent[1]->ObjSmallTalkFirstSetting(ObjSmallTalk::Reply, Index);
    objsmallComent[1]->object().setShown(given == Kind);
}

void SmallTalkManager::answer(Answer given) {
    // Comes before any change, so a refused tap leaves the save alone. It also limits the present
    // to one a week.
    if (saved().ClubData.WeekSTalk) return refuse(T::S2(39));  // “You can send one reply a week.”
    ClubData& board = change(saved().ClubData);
    board.WeekSTalk = true;
    board.STalk_cm.at(Index) = given;
    if (given == Kind) givePresent();
    else refuse(T::W(630));  // “Awkward silence...”
    screen().StalkDotSetting();
    hub().calendar->EveryDayCheck();
    // Reads the answer and the weekly lock back from the save, so it has to follow both writes.
    ObjComentWindowSetting();
}

// Each kind of ticket once in a hundred times
void SmallTalkManager::givePresent() {
    constexpr int gems = 2;
    toast(T::W(629) + "\n" + T::S2(41));  // “Great answer!” “Here's a little something for you.”
    // A single draw from 0 to 99 decides; the gems are given only when it wins no ticket.
    if (winsTicket(dice().below(100), text_contentall->object())) return;
    giveGems(gems, text_contentall->object(), gems);
}
