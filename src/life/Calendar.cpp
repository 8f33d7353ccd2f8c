/*
 * Turns the saved turn counter into a date and sets what the screen shows because of it. After a
 * change of turn, isWeekSetting first has WeekTextsetting fill the isNow fields and then works out
 * icons, hints and notices from them. Most other methods read those fields and not the counter, so
 * they answer for the old week until WeekTextsetting has run. showDue decides which bills and
 * exams are announced, and tellWhatIsDue reads the icons it has set.
 */
#include "life/Calendar.h"

#include "creatures/critters/RabbitEvent.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/PotionControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Telling.h"
#include "hub/floor/Things.h"
#include "hub/floor/Windows.h"
#include "life/Fees.h"
#include "life/Skills.h"
#include "phone/PhoneControll.h"
#include "quests/GuideBubbles.h"
#include "university/GradeScale.h"
#include "university/clubs/SmallTalkManager.h"
#include "university/exams/Exams.h"

namespace {

// Turns count from 0, but grades, months and weeks from 1: turn 0 is week 1 of month 1 in grade 1,
// and turn weeksOfMonth is week 1 of month 2.
int gradeOf(int turn) { return turn / weeksOfYear + 1; }
int monthOf(int turn) { return turn / weeksOfMonth % 12 + 1; }
int weekOf(int turn) { return turn % weeksOfMonth + 1; }

// By language: the school year as an ordinal and as a number, the word for it, the month, the week and its word
constexpr std::array dates{"{0}{2} {3} {4}{5}",     "{0} {2}, {3} {5} {4}",  "{2} {1} {3} {5} {4}",
                           "{2} {1}, {3}, {5} {4}", "{0}{2} {3} {4}{5}",     "{0}{2} {3} {4}{5}",
                           "{0} {2}, {3}, {5} {4}", "{0} {2}, {3}, {5} {4}", "{2} {1} {3} Ika-{4} {5}",
                           "{2} {1}, {3}, {5} {4}"};

// Indexed by isNowSeason, so the order has to follow the numbering of Season.
constexpr std::array seasonIcons{Icon::Summer, Icon::Winter, Icon::Autumn, Icon::Spring};

}  // namespace

void Calendar::created() {
    Binder b(*this, layer("hud"));
    b("TextisWeek", TextisWeek);
    b("Icon_Season", Icon_Season);
    b("Icon_Rent", Icon_Rent);
    b("Icon_Univ", Icon_Univ);
    b("Icon_Exam", Icon_Exam);
    b("text_Fee", text_Fee);
    b("text_ExamDue", text_ExamDue);
    // Bound to a method and not to a field: the box brings up the notice, and its visibility is
    // set through the hub in showDue.
    b("UI_Top_FeeBox", &Calendar::tellWhatIsDue);
    b("UI_Top_icon_vacation", UI_Top_icon_vacation);
    b("UI_Top_icon_vacation_img", UI_Top_icon_vacation_img);
    b("UI_Bot_iconX1_5", UI_Bot_iconX1_5);
}

std::string Calendar::DateCal(int turn) {
    const int grade = gradeOf(turn);
    // All six parts are handed over and each pattern picks its own, so a language can use the
    // ordinal or the plain number. A new language needs a pattern at its Langint position, or at
    // throws.
    return format(dates.at(TextSetting::Langint), TextSetting::GetOrdinal(grade), grade, T::W(38),  // “Year”
                  TextSetting::GetMonth(monthOf(turn)), weekOf(turn), T::W(148));                   // “week”
}

int Calendar::GetWeekOfMonth(std::chrono::year_month_day date) {
    const std::chrono::weekday first(date.year() / date.month() / 1);
    const int day = static_cast<int>(static_cast<unsigned>(date.day()));
    // Sunday is encoded as 0 and Monday as 1. In a month that begins on a Monday, day 7 gives 13 /
    // 7 = 1 and day 8 gives 14 / 7 = 2. In one that begins on a Sunday, day 1 gives 6 / 7 = 0,
    // which max lifts to 1, so that Sunday shares week 1 with the seven days after it.
    return std::max(1, (day + static_cast<int>(first.c_encoding()) + 5) / 7);
}

void Calendar::WeekTextsetting() {
    const int turn = saved().Characterdata.isDay;
    isNowYear = turn / weeksOfYear;
    isNowGrade = gradeOf(turn);
    isNowMonth = monthOf(turn);
    isNowWeek = weekOf(turn);
    isNowSeason = seasonOf(isNowMonth);
    // January and February fall outside the range and so belong to the second semester, together
    // with September to December.
    isNowSemester = isNowMonth >= Month::March && isNowMonth < Month::September ? 1 : 2;
    WeekTextsetting2(turn);
}

// Changes the text only. The isNow fields keep the real date, and WeekTextsetting brings it back
// on screen.
void Calendar::WeekTextsetting2(int turn) { TextisWeek->set(DateCal(turn)); }

void Calendar::isWeekSetting() {
    // Has to come first, since the season icon, the vacation icons and the club hint below read
    // the fields it fills.
    WeekTextsetting();
    hub()._potion->PotionSetting();
    Icon_Season->show("IconSprite", seasonIcons[isNowSeason]);
    showCrazeIcon();
    VacationIconSetting();

    const auto& player = saved().Characterdata;
    hub().guides->hide(Topic::HomeAndPets);
    // The very first turn is left out, so the hint to join a club does not appear right at the
    // start of the game.
    if (isNowMonth == Month::March && player.isDay > firstTurn && player.Club == Club::None)
        hub().guides->QuestSetting(Advice::JoinAClub);
    else hub().guides->hide(Topic::Club);
}

bool Calendar::examFinished() const { return saved().GradeData.ExamFinish.at(currentSemesterSlot()); }

void Calendar::VacationIconSetting() {
    showDue();
    hub().exams->ExamSetting();
    hub().UI_Bot_iconObj[BottomButton::University]->setShown(!vacation() && !examWeek());
    UI_Top_icon_vacation->setShown(vacation());
    UI_Top_icon_vacation_img->show("IconSprite", seasonIcons[isNowSeason]);
    UI_Bot_iconX1_5->setShown(vacation());
}

// The bills and the exam of this week
void Calendar::showDue() {
    const bool payday = isNowWeek == lastWeekOfMonth;
    Icon_Rent->setShown(payday);
    Icon_Univ->setShown(payday && isTuitionMonth(isNowMonth));
    // The exam is announced from the third week of an exam month, before examWeek turns true in
    // the last one, and disappears once it is finished.
    Icon_Exam->setShown(isExamMonth(isNowMonth) && isNowWeek >= 3 && !examFinished());
    text_Fee->setShown(payday && !vacation());  // the holiday needs the room
    text_ExamDue->setShown(!payday);
    // Tuition needs no test of its own: its icon shows only on a payday, when the rent icon shows
    // as well.
    hub().UI_Top_FeeBox->setShown(Icon_Rent->shownSelf() || Icon_Exam->shownSelf());
}

// Reads the icons and not the date, so the message lists just what is on view. When rent and exam
// fall together both are listed, but the emblem is that of the rent.
void Calendar::tellWhatIsDue() {
    std::vector<std::string> due;
    if (Icon_Rent->shownSelf()) due.push_back(labelled(T::W(71), moneyText(HouseFee().due())));  // “Rent”
    if (Icon_Univ->shownSelf()) due.push_back(labelled(T::W(75), moneyText(UniFee().due())));    // “Tuition”
    if (Icon_Exam->shownSelf()) due.push_back(T::S(examWeek() ? 257 : 298));  // “It's exam week! Exams first.”
    toast(joined(due, "\n"), Icon_Rent->shownSelf() ? Emblem::RentWeek : Emblem::ExamWeek);
}

void Calendar::VacationCheck() {
    // Applies only in the first week, and stays quiet once VacationSelect is set.
    const bool begins = isNowWeek == 1 && vacationBegins(isNowMonth);
    if (begins && !saved().Characterdata.VacationSelect) openPopup(Popup::Vacation);
}

void Calendar::EveryDayCheck() {
    // The remembered year starts at -1, so March of year 0 already counts as unread.
    const bool newYear = isNowMonth == Month::March && isNowYear != everydayCheckYear;
    hub().PC_->object().find("Dot_everyday")->setShown(newYear || SmallTalkManager::waits());
}

void Calendar::HollidaySetting() { hub()._rabbitevent->EventRabbitStartSetting(); }
