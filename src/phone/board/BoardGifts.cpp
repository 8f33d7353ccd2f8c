/*
 * Makes the list of gifts the notice board has on a date, and keeps track of which were taken. A
 * gift with a today flag is marked in SettingData and can be had again on another day; one without
 * it is marked for good by its CODE in EventCoupon. Notice_TimeCheck() clears the flags of the
 * day, so it has to run before taken() is asked on a new day. The list is built fresh at each call
 * and changes nothing in the save.
 */
#include "phone/board/BoardGifts.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/DateWords.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "quests/festivals/EventSchedule.h"

using namespace std::chrono;

namespace {

using Gifts = std::vector<BoardGift>;

Rewards threeOfEach(int first, int second, int third) {
    return {Reward::item(first, 3), Reward::item(second, 3), Reward::item(third, 3)};
}

// ofWeek counts from Sunday as 0, so Wednesday, 3, brings three PetCostumeTickets; at() throws
// beyond 6. The gift points to its flag in SettingData, and taken() and take() reach it through
// that.
BoardGift attendance(int ofWeek) {
    constexpr std::array week{Reward::gems(100), Reward::tickets(RewardKind::CostumeTicket, 3),
                              Reward::gems(50),  Reward::tickets(RewardKind::PetCostumeTicket, 3),
                              Reward::gems(50),  Reward::tickets(RewardKind::PetTicket, 3),
                              Reward::gems(100)};  // from Sunday
    return {.id = "Attendance",
            .title = format(T::W(1411), dayInLabel(ofWeek)),  // “Reward ({0})”
            .note = "",
            .rewards = {week.at(ofWeek)},
            .today = &SettingData::Save_Attend,
            .needsNetwork = true};
}

void addWeekend(Gifts& gifts, int ofWeek) {
    constexpr std::array weekend{5, 6, 0};  // from Friday
    if (!contains(weekend, ofWeek)) return;
    // The flag is cleared with each new day, so the potions can be had on Friday, Saturday and
    // Sunday alike.
    gifts.push_back({.id = "TrsNoticePotion",
                     .title = T::W(1490),  // “Weekend Potions”
                     .note = "",
                     .rewards = threeOfEach(Item::SuperPayPotion, Item::SuperPepPotion, Item::SuperStarPotion),
                     .today = &SettingData::Save_WeekendPotion,
                     .buttonWord = 435});
}

// Every card made here shares the flag Save_Holi, so taking one counts for any other holiday card
// of the same day.
BoardGift holiday(const char* id, int title, std::string note = "") {
    return {id, T::S2(title), std::move(note),
            threeOfEach(Item::SuperPayPotion, Item::SuperPepPotion, Item::SuperLovePotion), &SettingData::Save_Holi};
}

// This card is gone with its gift.
void addChristmas(Gifts& gifts, month_day today) {
    // month_day compares by month and then by day. December 24 is Christmas and January 2 still
    // gets the New Year card, but December 28 gets neither, being outside the first range and
    // later than January 3.
    const bool christmas = today >= December / 23 && today <= December / 26;
    if (saved().Settingdata.Save_Holi || (!christmas && today > January / 3)) return;
    gifts.push_back(holiday("XamsObj", christmas ? 128 : 129));  // “★Merry Christmas★” “★Happy New Year★”
    // Changes the card just added, so it must stay right behind push_back().
    gifts.back().mascot = christmas ? Item::LittleSanta : Item::LuckyTiger;
}

void addFestivals(Gifts& gifts, year_month_day date) {
    // There is one festival for a date, so at most one of the three cards below is added.
    const EventType festival = EventSchedule::GetCurrentEvent(date);
    if (festival == EventType::Chuseok)
        gifts.push_back(holiday("TrsHoliDay", 1490,  // “★Happy Chuseok★”
                                T::S2(1491)));       // “Korean Harvest Festival”
    if (festival == EventType::Seolnal)
        gifts.push_back(holiday("TrsHoliDay", 1492,  // “★Happy Seollal★”
                                T::S2(1493)));       // “Korean Lunar New Year”
    // This card has a flag of its own, apart from the holidays, and its note tells the last day.
    if (festival != EventType::Exam) return;
    // “★The CSAT is over!★” “Until {num}”
    gifts.push_back({"TrsExam", T::S2(1494), fill(T::W(561), {{"num", EventSchedule::GetEndDateText(festival, date)}}),
                     threeOfEach(Item::PayPotion, Item::PepPotion, Item::LovePotion), &SettingData::Save_Exam});
}

void addPresents(Gifts& gifts) {
    // The null in the place of today is what makes these gifts last: taken() then looks for the
    // code. The code is what the save remembers, so changing one would offer its gift again to
    // those who had it.
    const auto once = [&](const char* id, std::string title, const char* code, Rewards rewards) {
        gifts.push_back({id, std::move(title), T::W(213), std::move(rewards), nullptr, code});  // “One-time gift”
    };
    once("ObjNotice1", T::S2(123), "RelRward", {Reward::birdLook(13), Reward::gems(500)});  // “★ Welcome to town! ★”
    // “★ Thank you for being here! ★”
    once("ObjNotice", T::S2(120), "25ManDown", {Reward::birdLook(52), Reward::gems(2500)});
    once("ObjNotice3", T::W(529), "BugReward2", {Reward::item(Item::EpicLovePotion, 30)});  // “A Present for You”
    once("TestNotice", T::W(520), "BoardsGift",                                             // “Special Gift”
         {Reward::tickets(RewardKind::CostumeTicket, 100), Reward::tickets(RewardKind::PetCostumeTicket, 100),
          Reward::tickets(RewardKind::PetTicket, 100), Reward::stars(1000), Reward::item(Item::PayPotion, 10)});
}

}  // namespace

bool BoardGift::taken() const {
    const auto& used = saved().Characterdata.EventCoupon;
    // today is a pointer to a member, so .*today reads whichever flag of the settings the gift was
    // made with.
    return today ? saved().Settingdata.*today : std::ranges::find(used, CODE) != used.end();
}

void BoardGift::take() const {
    // A second call gives nothing, as the mark is set below before the rewards are handed out.
    if (taken()) return;
    if (today) change(saved().Settingdata).*today = true;
    else change(saved().Characterdata).EventCoupon.emplace_back(CODE);
    give(rewards);
}

// Without a stamp that can be read, only the attendance begins anew.
void Notice_TimeCheck() {
    SettingData& settings = saved().Settingdata;
    const auto before = readStamp(settings.LastTime_Notice);
    // Compares calendar days and not 24 hours: from 23:50 to 00:10 is a new day. Any other date
    // will do, an earlier one too.
    if (before && floor<days>(*before) == floor<days>(realTime())) return;
    change(settings).LastTime_Notice = stampOf();
    settings.Save_Attend = false;
    if (before) settings.Save_WeekendPotion = settings.Save_Holi = settings.Save_Exam = false;
}

Gifts giftsOnTheBoard(year_month_day date) {
    // c_encoding() runs from 0 for Sunday to 6 for Saturday, as attendance() and addWeekend()
    // expect.
    const int ofWeek = static_cast<int>(weekday(sys_days(date)).c_encoding());
    Gifts gifts;
    // The calls set the order of the list. Attendance and the presents are in it on every date,
    // and apart from the Christmas card a gift stays listed after it was taken, so a caller has to
    // ask taken().
    addChristmas(gifts, date.month() / date.day());
    gifts.push_back(attendance(ofWeek));
    addWeekend(gifts, ofWeek);
    addFestivals(gifts, date);
    addPresents(gifts);
    return gifts;
}
