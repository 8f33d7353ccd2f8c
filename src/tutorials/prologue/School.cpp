#include <list>

#include "data/save/DataManager.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/furniture/Furniture.h"
#include "hub/start/NewGame.h"
#include "tutorials/Pointing.h"
#include "tutorials/Script.h"
#include "tutorials/prologue/Chapters.h"
#include "tutorials/prologue/Prologue.h"
#include "university/classes/UniversityControll.h"

namespace {

constexpr int faculties = 4;

void TutoTutoSparrowToSchoolSetting() {
    GradeData& grades = change(saved().GradeData);
    grades.Score_A = grades.Score_E = grades.Score_H = grades.Score_L = 0;
    fillNeeds();
    you().at(hub().MM->NowRoom_->grid(Furniture::Bed)->seat(0).middle()).pose(Stance::Dozes).calm().emptyHanded();
    bird().object().hide();
}

Routine lookAround() {
    constexpr Cell corners[]{{-2, 0}, {-2, -2}, {1, -2}, {0, -1}};
    for (const Cell corner : corners) {
        you().calm();
        co_await walkTo(corner.x, corner.y);
        you().feels(Feeling::Puzzled);
        sfx(Sfx::Pop);
        co_await seconds(corner == corners[0] ? 2 : 1);
    }
    you().calm();
}

// It takes the usual hours, and nobody turns back: only what can be tapped is there.
Routine chooseASubject(Ref<Object> menu) {
    constexpr const char* later[]{"Btn_GoClass", "Btn_back",      "Btn_EXMinusMAX",    "Btn_EXMinus",
                                  "Btn_EXPlus",  "Btn_EXPlusMAX", "Btn_EXMinusMAXMAX", "Btn_EXPlusMAXMAX"};
    for (const char* button : later) stage().hide(control(*menu, button));
    std::list<Pointing> subjects;
    for (int subject = 0; subject < faculties; ++subject)
        subjects.emplace_back(control(*menu, "Menu" + std::to_string(subject)));
    co_await guide().next(Event::SubjectOpened);
}

}  // namespace

Routine Cor_TutoSparrowToSchool() {
    TutoTutoSparrowToSchoolSetting();
    offerSkip();
    co_await fromBlack();
    co_await seconds(2);
    sfx(Sfx::Sting);
    you().pose(Stance::Stands).feels(Feeling::Surprise);
    co_await seconds(2);
    co_await lookAround();
    co_await say(Voice::Player, "(............)", 90);  // “Something's missing today. But what?”
    sfx(Sfx::Sting);
    you().feels(Feeling::Surprise);
    co_await seconds(1);
    co_await say(Voice::Player, 91);  // “My first class! I'm late!”
    you().calm();

    hub().UI_Bot_Right->show();
    hub().UI_Bot_iconObj[BottomButton::University]->show();
    co_await pointAt(hub().UI_Bot_iconObj[BottomButton::University], Event::UniversityOpened, Veil::Pale);
    co_await chooseASubject(hub().Uni_->object());
    Object& start = *hub().Uni_->object().find("Btn_GoClass");
    stage().show(start);
    co_await pointAt(start, Event::ClassBegan);
}
