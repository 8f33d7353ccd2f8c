/*
 * The save moves from one week to the next in a fixed order of steps. The turn is counted first
 * and the calendar refreshed later, and the month and week read from it then decide the steps that
 * depend on the date. The displays for the week and the needs are renewed at the end, after the
 * changes they may show.
 */
#include "life/week/Rollover.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "economy/ShopsWeek.h"
#include "engine/base/Random.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "life/Skills.h"
#include "life/week/WeekRules.h"
#include "npc/FriendsWeek.h"
#include "pets/PetsWeek.h"
#include "phone/messages/Messages.h"
#include "university/clubs/ClubsWeek.h"

namespace {

const Calendar& date() { return *hub().calendar; }

void countTheTurn() {
    CharacterData& player = change(saved().Characterdata);
    ++player.isDay;
    ++player.isDayTotal;
}

void refillEnergy() {
    hub().needs->EnergySetting();
    // Energy is set to the maximum and not added to, so what was left over from the old week
    // doesn't count.
    change(saved().StatData).isEnergy = hub().needs->isEnergyMAX;
}

void endVacation() {
    CharacterData& player = change(saved().Characterdata);
    player.isVacation = Vacation::Work;
    player.BoostFarm = 0;
    player.VacationSelect = player.BoostAlba = false;
}

void mumHearsOfDebts() {
    constexpr int broke = 1;
    // An account at exactly zero counts as broke too. The message is made again in each week that
    // finds it so.
    if (saved().Goodsdata.Me_isMoney > 0) return;
    hub().messages->MakeMessage(Friend::Mum, 0);
    award(broke);
}

}  // namespace

FarmNews turnWeek() {
    countTheTurn();
    refillEnergy();
    friendsNewWeek();
    hub().guests->endVisits();
    petsNewWeek();
    farmNewWeek();
    smallTalkNewWeek();
    shopsNewWeek();

    hub().calendar->WeekTextsetting();
    // Read after the calendar has been refreshed: the checks below mean the week that begins, not
    // the one that ends.
    const int month = date().isNowMonth, week = date().isNowWeek;
    if (week == 1 && semesterBegins(month)) endVacation();
    if (week == 1 && month == Month::March) leaveClub();
    if (week == 3) drawFishPrice();
    // The sky reads this value from the save when it changes overnight, so it has to be drawn
    // before that starts.
    change(saved().Characterdata).isWeather = static_cast<int>(drawWeather(month, week));
    mumHearsOfDebts();
    MessageCheck();
    const FarmNews news = growFarm();

    hub().calendar->isWeekSetting();
    hub().needs->isStateBarSetting();
    return news;
}

void turnMonth() {
    turnWeek();
    ++change(saved().Characterdata).HairDrowEx;
    // The craze for the first week is drawn here. The one for the third week is drawn by the
    // morning that opens it.
    drawCraze();
}
