#include "life/Calendar.h"

#include "creatures/critters/RabbitEvent.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/PotionControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Windows.h"
#include "phone/PhoneControll.h"
#include "quests/GuideBubbles.h"
#include "university/GradeScale.h"
#include "university/clubs/SmallTalkManager.h"
#include "university/exams/Exams.h"

namespace {

constexpr int weeksOfYear = 48, weeksOfMonth = 4, university = 4;

int gradeOf(int turn) { return turn / weeksOfYear + 1; }
int monthOf(int turn) { return turn / weeksOfMonth % 12 + 1; }
int weekOf(int turn) { return turn % weeksOfMonth + 1; }

// By language: the school year as an ordinal and as a number, the word for it, the month, the week and its word
constexpr std::array dates{"{0}{2} {3} {4}{5}",     "{0} {2} {3} {4}{5}",    "{2} {1} {3} {5} {4}",
                           "{2} {1}, {3}, {5} {4}", "{0}{2} {3} {4}{5}",     "{0}{2} {3} {4}{5}",
                           "{0} {2}, {3}, {5} {4}", "{0} {2}, {3}, {5} {4}", "{2} {1} {3} Ika-{4} {5}",
                           "{2} {1}, {3}, {5} {4}"};

struct Season {
    int number, icon;
};
Season seasonOf(int month) {
    constexpr Season summer{0, 15}, winter{1, 87}, autumn{2, 86}, spring{3, 85};
    constexpr std::array seasons{winter, spring, summer, autumn};
    return seasons[month % 12 / 3];
}

}  // namespace

void Calendar::created() {
    Binder b(*this, layer("hud"));
    b("TextisWeek", TextisWeek);
    b("Icon_Season", Icon_Season);
    b("Img_Interest", Img_Interest);
    b("Icon_Rent", Icon_Rent);
    b("Icon_Univ", Icon_Univ);
    b("Icon_Exam", Icon_Exam);
    b("text_Fee", text_Fee);
    b("UI_Top_icon_vacation", UI_Top_icon_vacation);
    b("UI_Top_icon_vacation_img", UI_Top_icon_vacation_img);
    b("UI_Bot_iconX1_5", UI_Bot_iconX1_5);
}

std::string Calendar::DateCal(int turn) {
    const int grade = gradeOf(turn);
    return format(dates.at(TextSetting::Langint), TextSetting::GetOrdinal(grade), grade, T::W(38),
                  TextSetting::GetMonth(monthOf(turn)), weekOf(turn), T::W(148));
}

int Calendar::GetWeekOfMonth(std::chrono::year_month_day date) {
    const std::chrono::weekday first(date.year() / date.month() / 1);
    const int day = static_cast<int>(static_cast<unsigned>(date.day()));
    return std::max(1, (day + static_cast<int>(first.c_encoding()) + 5) / 7);
}

void Calendar::WeekTextsetting() {
    const int turn = saved().Characterdata.isDay;
    isNowYear = turn / weeksOfYear;
    isNowGrade = gradeOf(turn);
    isNowMonth = monthOf(turn);
    isNowWeek = weekOf(turn);
    isNowSeason = seasonOf(isNowMonth).number;
    isNowSemester = isNowMonth >= 3 && isNowMonth <= 8 ? 1 : 2;
    WeekTextsetting2(turn);
}

void Calendar::WeekTextsetting2(int turn) { TextisWeek->set(DateCal(turn)); }

void Calendar::isWeekSetting() {
    WeekTextsetting();
    hub()._potion->PotionSetting();
    Icon_Season->show("IconSprite", seasonOf(isNowMonth).icon);
    Img_Interest->show("IconSprite", num_myboom.at(saved().Characterdata.Me_Myboom));
    VacationIconSetting();

    const auto& player = saved().Characterdata;
    constexpr int firstTurn = 8, noClub = -1;
    hub().guides->hide(Topic::HomeAndPets);
    if (isNowMonth == 3 && player.isDay > firstTurn && player.Club == noClub)
        hub().guides->QuestSetting(Advice::JoinAClub);
    else hub().guides->hide(Topic::Club);
}

bool Calendar::vacation() const { return isNowMonth <= 2 || isNowMonth == 7 || isNowMonth == 8; }

bool Calendar::examFinished() const { return saved().GradeData.ExamFinish.at(currentSemesterSlot()); }

void Calendar::VacationIconSetting() {
    showDue();
    hub().exams->ExamSetting();
    hub().UI_Bot_iconObj[university]->setShown(!vacation() && !examWeek());
    UI_Top_icon_vacation->setShown(vacation());
    UI_Top_icon_vacation_img->show("IconSprite", seasonOf(isNowMonth).icon);
    UI_Bot_iconX1_5->setShown(vacation());
}

// The bills and the exam of this week
void Calendar::showDue() {
    const bool payday = isNowWeek == 4;
    Icon_Rent->setShown(payday);
    Icon_Univ->setShown(payday && (isNowMonth == 2 || isNowMonth == 8));
    Icon_Exam->setShown((isNowMonth == 6 || isNowMonth == 12) && isNowWeek >= 3 && !examFinished());
    text_Fee->setShown(!vacation());  // the holiday needs the room
    hub().UI_Top_FeeBox->setShown(Icon_Rent->shownSelf() || Icon_Exam->shownSelf());
}

void Calendar::VacationCheck() {
    const bool begins = isNowWeek == 1 && (isNowMonth == 1 || isNowMonth == 7);
    if (begins && !saved().Characterdata.VacationSelect) openPopup(Popup::Vacation);
}

void Calendar::EveryDayCheck() {
    const bool newYear = isNowMonth == 3 && isNowYear != everydayCheckYear;
    hub().PC_->object().find("Dot_everyday")->setShown(newYear || SmallTalkManager::waits());
}

void Calendar::HollidaySetting() { hub()._rabbitevent->EventRabbitStartSetting(); }
