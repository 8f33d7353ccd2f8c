/*
 * The night between two weeks runs as a routine, and State_Sleep picks its path. A usual night
 * turns the week, changes the sky and opens the morning. The end of a month collects the bills,
 * may let the stock club play, and settles everything behind a black screen. The open bills, the
 * scholarship and the settled flag carry the state from one step to the next, and the flag lets
 * the month be settled only once. After the last turn the ending opens instead of a new month, and
 * EndingCheck begins the next run.
 */
#include "life/week/StatuControll.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "endings/Achievements.h"
#include "endings/graduation/EndingRank.h"
#include "engine/base/Format.h"
#include "farm/FarmWeek.h"
#include "farm/Livestock.h"
#include "home/PlayerOutfit.h"
#include "home/RoomControll.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "hub/start/ScreenFit.h"
#include "life/Calendar.h"
#include "life/Fees.h"
#include "life/Skills.h"
#include "life/sky/SkyControll.h"
#include "life/week/LongNight.h"
#include "life/week/NewRun.h"
#include "life/week/WeekRules.h"
#include "phone/PhoneControll.h"
#include "phone/calls/DummyBank.h"
#include "phone/messages/Messages.h"
#include "quests/games/Event_Stock.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/ScreenFade.h"
#include "university/GradeScale.h"
#include "world/places/GateVisitors.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"

namespace {

const Calendar& date() { return *hub().calendar; }
bool runOver() { return saved().Characterdata.RunOver; }
bool inStockClub() { return saved().Characterdata.Club == Club::Stocks; }

void fallAsleep() {
    constexpr int sleepingMask = 28;
    player().HandItem->hide();
    player().AccSetting(sleepingMask);
    player().AnimSetting(Stance::Sleeps);
    music(Music::Silence);
    hub()._audio->BotUISetting2(Sfx::Harp);
}

// What the new week looks like, once its sky is there
void getUp() {
    hub().needs->EnergySetting();
    // WeatherSetting dresses the places only when the weather has changed, so a new season needs
    // this call.
    hub().sky->TileSetting();
    GameManager::GM_->StopCor();
    for (auto& group : {hub().UI_Bot_All, hub().UI_Bot_Left, hub().UI_Bot_Right, hub().Trs_TalkNotice}) group->show();
    hub().UI_Bot_PhonePivot->setShown(!hub().UI_Bot_iconExam->shownSelf());
    hub().calendar->EveryDayCheck();
    hub().messages->MessageCount();
}

void tellOf(FarmNews news) {
    constexpr int tree = 68;
    // Both kinds of news can come in the same week, and then each has its own bubble.
    if (news.harvest) bubble(Bubble::AtHome, Icon::Carrot, T::S2(27));  // “Your farm helper brought in the harvest!”
    // “Your farm helper collected the animals' presents!” “Your farm helper gathered some wood!”
    if (news.gathered) bubble(Bubble::AtHome, tree, T::S2(chickHomeFinished() ? 80 : 66));
}

// The home of a new run, with nobody in it who came in the last
void comeHomeAnew() {
    // The save must have been reset before this, as the scene is set up from it: the sky, for one,
    // reads its weather there.
    hub().guests->endVisits();
    hub().visitors->sendAllAway();
    hub().UI_Bot_iconExam->hide();
    HeadUp::home.show();
    hub().calendar->isWeekSetting();
    hub().sky->TileSetting();
    player().MyMode = isPlayerState::Home;
    hub().outfit->PlayerCostumeSetting();
    hub().Player_Bird->object().show();
    hub().MM->HouseFirstSetting();
    hub().MM->clear();
    // This also paints over the evening or any other light that the last run left behind.
    hub().sky->WeatherSetting();

    hub().needs->EnergySetting();
    hub().needs->isStateBarSetting();
    hub().MoneyCont->MoneyTextControll();
    hub().messages->MessageCount();
    hub().calendar->EveryDayCheck();
}

}  // namespace

void StatuControll::State_Sleep() {
    // A second call during the night is ignored, or it would turn another week.
    if (inBed()) return;
    hub().MM->NowRoom_->object().find("BedArrow")->hide();
    // The path is chosen by the week that is ending, before anything has turned.
    night = start(hub().Panel_Black->guard(date().isNowWeek == lastWeekOfMonth ? monthEnd() : usualNight()));
    hub().calendar->VacationIconSetting();  // it is too late for the exam
}

Routine StatuControll::usualNight() {
    // Remembered before the week turns, because turnWeek can end the vacation and the answer would
    // then be a different one.
    const bool resting = saved().Characterdata.isVacation == Vacation::Rest;
    if (!resting) fallAsleep();
    co_await SleepSaveData();
    if (resting) GameManager::GM_->Statu_MovingSetting();
    else if (!guide().on(Event::WokeUp)) morning();
}

Routine StatuControll::SleepSaveData() {
    // Taps stay blocked until this routine ends, so nothing can be started between the turn of the
    // week and getting up.
    const TapBlock asleep;
    hub().UI_Bot_All->hide();
    // The week has to turn before the sky changes, since the new weather is read from the save.
    // The news is kept for the morning, which tells it.
    farmNews = turnWeek();
    co_await hub().sky->SmoothSkyAndCloudChange();
    getUp();
}

void StatuControll::morning() {
    const int month = date().isNowMonth, week = date().isNowWeek;
    GameManager::GM_->Statu_MovingSetting();
    // Last week's visitors leave before those of the new week arrive at the end.
    hub().visitors->sendAllAway();
    music(Music::Home);
    const Greeting greeting = greetingOf(month, week, saved().GradeData.NoTuti);
    toast(greeting.text, greeting.emblem);
    if (week == 3) {
        drawCraze();
        showCraze();
    }
    sowTheGarden();
    tellOf(farmNews);
    for (const Visitor visitor : visitorsOf(month, week)) hub().visitors->arrive(visitor);
}

Routine StatuControll::monthEnd() {
    // From here on monthEnds() answers true, until settleMonth sets the flag again.
    settled = false;
    player().ToolSetting(Item::Smartphone);
    hub().visitors->sendAway(Visitor::Seller);
    hub().visitors->sendAway(Visitor::Zombie);
    co_await collectBills();
    if (inStockClub()) co_await StockSetting();
    co_await Cor_FinishPay();
}

Routine StatuControll::collectBills() {
    FeeMoney = co_await DummyBank::collect(Call::Rent);
    const bool tuitionDue = isTuitionMonth(date().isNowMonth);
    // Outside a tuition month this is always false, so settleMonth leaves NoTuti alone then.
    scholarship = tuitionDue && hasScholarship(saved().GradeData, currentSemesterSlot());
    if (!tuitionDue || scholarship) co_return;
    hub().PC_->object().hide();
    // The rent is passed along because it is still in the account. A rent of 300 and a tuition of
    // 500 leave 800 open.
    FeeMoney += co_await DummyBank::collect(Call::Tuition, FeeMoney);
}

// The night goes on when the phone is put away, whether the game came to its result or not.
Routine StatuControll::StockSetting() {
    constexpr double stake = 100'000;
    // The bills haven't been taken yet, so they are subtracted for the test: 150,000 in the
    // account with 60,000 open leaves 90,000, which is too little. Exactly 100,000 is enough.
    if (saved().Goodsdata.Me_isMoney - static_cast<double>(FeeMoney) < stake) {
        refuse(T::S(769));  // “Too broke for the Stock Club this month.”
        co_return;
    }
    hub().PC_->object().hide();
    hub().PC_->ring(Call::Shares, [] { hub()._Stock->StockFirstSetting(Event_Stock::WithTheBill); });
    // Both conditions are needed: the phone may still be ringing before it is shown, and it is no
    // longer ringing while it is in use.
    co_await until([] { return !hub().PC_->rings() && !hub().PC_->object().shown(); });
}

// Hiding the phone is all it takes, as StockSetting waits for that.
void StatuControll::GoFinishPay_Stock() { hub().PC_->object().hide(); }

// The club's books don't count the bills as spending, and the date stays until the morning.
void StatuControll::settleWithStocks() {
    // The amount is set to zero in the same step, so settleMonth finds nothing left to charge.
    change(saved().Goodsdata).Me_isMoney -= static_cast<double>(std::exchange(FeeMoney, 0));
    settleMonth();
    hub().MoneyCont->MoneyTextControll();
    // settleMonth has already moved isDay on, so one is taken off to show the old week. The last
    // week of a run didn't turn and needs no correction.
    if (!runOver()) hub().calendar->WeekTextsetting2(saved().Characterdata.isDay - 1);
}

// The last week of a run doesn't turn, and its rent comes back.
void StatuControll::settleMonth() {
    // With the stock club this can be reached twice, from the result window and from
    // Cor_FinishPay. Whoever comes first settles, and the second call does nothing.
    if (std::exchange(settled, true)) return;
    if (scholarship) change(saved().GradeData).NoTuti = false;
    // Decided on the old turn, before turnMonth counts it up.
    change(saved().Characterdata).RunOver = saved().Characterdata.isDay >= lastTurn;
    if (!runOver()) turnMonth();
    else if (!inStockClub()) hub().MoneyCont->GetMoney2(HouseFee().due());
    // Zero when settleWithStocks has already taken the money.
    if (FeeMoney != 0) hub().MoneyCont->UseMoney(std::exchange(FeeMoney, 0));
}

Routine StatuControll::Cor_FinishPay() {
    constexpr Colour clear{0, 0, 0, 0}, black{0, 0, 0};
    player().HandItem->hide();
    sfx(Sfx::Harp);
    // The fade is awaited, so the date, the bills and the places change only once the screen is
    // black.
    co_await hub().Panel_Black->fade(clear, black, 0.5);
    settleMonth();
    hub().PC_->object().hide();
    hub().calendar->WeekTextsetting();
    getUp();
    co_await longNight();
    // The ending opens while the screen is still black, so the old room isn't seen before it.
    if (runOver()) EndingRank::open();
    else ApplyAutoFPSSetting();
    co_await fromBlack();
    if (!runOver()) firstMorningOfMonth();
    hub().MoneyCont->MoneyNotice();
}

void StatuControll::firstMorningOfMonth() {
    const int month = date().isNowMonth;
    GameManager::GM_->Statu_MovingSetting();
    // A month gets one greeting: a semester goes before a vacation, and the plain text is for the
    // rest.
    if (semesterBegins(month)) toast(T::S(277), Emblem::NewSemester);  // “A new semester begins!”
    else if (vacationBegins(month)) openPopup(Popup::Vacation);
    else toast(T::S(258), Emblem::NewWeek);  // “A brand-new week begins!”
    showCards();
    showCraze();
}

void StatuControll::EndingCheck(int ending) {
    // The save comes first, because the home is set up from what it holds.
    startNewRun(ending);
    comeHomeAnew();
    music(Music::Home);
    GameManager::GM_->Statu_MovingSetting();
    // This isn't awaited, so the guide or the cards can start while the screen is still getting
    // lighter.
    start(fromBlack());
    if (!guide().on(Event::RunBegan)) NewRegSetting();
}

void StatuControll::NewRegSetting() {
    for (const auto [exactly, card] : runCards)
        if (saved().Characterdata.Me_Reg == exactly) award(card);
    showCards();
}
