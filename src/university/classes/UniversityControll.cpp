/*
 * Shows what a class would bring and cost, and sends the player off to it. Each figure comes from
 * lesson(), which builds the plan anew from the chosen subject, the picked hours and whether the
 * bird guides, so nothing shown is stored. UniMenuSetting redraws it all for a subject, showTotals
 * only the sums when the hours change. Btn_GoClass checks the plan and hands it to the class.
 */
#include "university/classes/UniversityControll.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "figures/WornLook.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/hud/BonusBadges.h"
#include "hub/hud/HeadUpButtons.h"
#include "life/work/FriendshipBar.h"
#include "life/work/WorkBoosts.h"
#include "ui/portraits/isMeState.h"
#include "university/Subjects.h"
#include "university/classes/ClassControll.h"
#include "university/classes/ClassmateScenes.h"

void UniversityControll::bind(Binder& b) {
    b("Subjects", tabs);
    b("Menu", Menu);
    b("Text_GradeScore", Text_GradeScore);
    b("_me", _me);
    b("_item1", _item1);
    b("Icon_Class", Icon_Class);
    b("Text_Clss", Text_Clss);
    b("Text_Score", Text_Score);
    b("Text_Energy", Text_Energy);
    b("Text_Price", Text_Price);
    b("Text_NowScore", Text_NowScore);
    b("text_NowEnergy", text_NowEnergy);
    b("text_NowPrice", text_NowPrice);
    b("Friendship", friendship);
    b("BuffList", badges);
    b("ListSelectBuffList", boosts);
    b("Hours", picker);
    b("Btn_back", [] { hub().buttons->Btn_GoUniversity(); });
    b("Btn_GoClass", &UniversityControll::Btn_GoClass);
    // Binds Menu0, Menu1 and so on. The subject is captured by value, as the loop's variable is
    // gone by the time a button is pressed.
    for (int subject = 0; subject < Subject::taught; ++subject)
        b("Menu" + std::to_string(subject), [this, subject] {
            sfx(Sfx::Click);
            UniMenuSetting(subject);
            guide().on(Event::SubjectOpened, subject);
        });
    // The number handed over can be ignored: showTotals reads the picker itself through lesson().
    picker->onChange = [this](int) { showTotals(); };
}

void UniversityControll::open(std::optional<int> only, bool byGuide) {
    // Comes first because lesson() depends on it, and with it the rates that UniMenuSetting shows.
    guided = byGuide;
    tabs->setShown(!only);
    badges->object().setShown(!guided);
    boosts->object().setShown(!guided);
    _me->wear(wornLook());
    for (int subject = 0; subject < Subject::taught; ++subject)
        Text_GradeScore[subject]->set(pointsText(saved().GradeData.*subjectRow(subject).score));
    // Goes back to the shortest class. UniMenuSetting then keeps this value when it sets the
    // limit.
    picker->begin({}, shortestClass);
    UniMenuSetting(only.value_or(Num_NowClass));
}

Lesson UniversityControll::lesson() const {
    const Lesson plain{Num_NowClass, picker->value()};
    // Guided, 3 hours mean 3 points, 150 energy and a fee of 3000, whatever bonuses the player
    // has.
    return guided ? plain : withBonuses(plain);
}

void UniversityControll::UniMenuSetting(int subject) {
    const SubjectRow& row = subjectRow(subject);
    // lesson() reads this, so it must change before ScoreSetting and before the limit of hours is
    // worked out.
    Num_NowClass = subject;
    for (int tab = 0; tab < Subject::taught; ++tab) Menu[tab]->wear("chosen", tab == subject);
    for (auto& icon : Icon_Class) icon->show("IconSprite", row.icon);
    _item1->show("HouseIconSprite", row.building);
    Text_Clss->set(T::W(row.word));
    friendship->show(row.classmate, saved().GradeData.RegEx.at(subject), hoursToClassStories);
    badges->show(BonusBadges::Work::Class);
    boosts->show(BonusBadges::Work::Class);
    ScoreSetting();
    // New rates can change how many hours the player can afford, so the limit is renewed while the
    // picked hours are passed on.
    picker->begin(affordableHours(lesson().energy, shortestClass), picker->value());
}

// Choosing the same subject again renews rates, limit and badges. A hidden menu can wait, since
// open() does the same.
void UniversityControll::GetPotionBuff() {
    if (object().shown()) UniMenuSetting(Num_NowClass);
}

void UniversityControll::ScoreSetting() {
    const Lesson planned = lesson();
    const std::string hour = T::W(203);  // “h”
    if (guided) {
        Text_Score->set(format("{0} / {1}", planned.score, hour));
        Text_Energy->set(format("{0} / {1}", planned.energy, hour));
    } else {
        Text_Score->set(
            format("{0} / {1} <color=#FFAD32>(+{2})</color>", planned.score, hour, bonus(BonusKind::ClassScore).sum));
        Text_Energy->set(classEffort.text());
    }
    Text_Price->set(format("-{0} / {1}", moneyText(feePerHour), hour));
}

// Points are shown as if every hour went well; bookClass counts only the good ones.
void UniversityControll::showTotals() {
    const Lesson planned = lesson();
    Text_NowScore->set(pointsText(planned.score * planned.hours));
    text_NowEnergy->set(wholeNumber(planned.energy * planned.hours));
    text_NowPrice->set("-" + moneyText(planned.fee()));
}

void UniversityControll::Btn_GoClass() {
    // Planned once, so the class that starts is the one that was checked. A refusal returns before
    // the menu is hidden, and the player can choose again.
    const Lesson planned = lesson();
    if (const Refusal why = whyNotAttend(planned)) return tell(*why);
    sfx(Sfx::Click);
    object().hide();
    hub().Class_->Btn_GoClass2(planned);
}
