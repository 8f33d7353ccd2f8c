/*
 * Works out what an hour of class yields and costs, says why a class can't be had, and writes a
 * finished one into the saved game. withBonuses sets the rates and whyNotAttend checks the plan
 * before class; bookClass takes the Lesson afterwards. Cards are counted only after bookClass has
 * raised the subject's hours, by which they are measured.
 */
#include "university/classes/ClassRules.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "quests/FirstSteps.h"
#include "quests/VillagerRequests.h"
#include "university/Subjects.h"

namespace {

Refusal whyInDebt() {
    return saved().Goodsdata.Me_isMoney < 0 ? Refusal(fill(T::S(217), {{"name",        // “{name}? Not enough yet!”
                                                                        T::W(160)}}))  // “Money”
                                            : std::nullopt;
}

void countForCards(const Lesson& lesson) {
    constexpr int wornOut = 2;
    constexpr Milestone ofAll[]{{2000, 28}, {4000, 29}};
    // Three cards in a row for each subject: subject 0 has 53 to 55, subject 3 has 62 to 64.
    const int first = 53 + 3 * lesson.subject;
    const Milestone ofSubject[]{{500, first}, {1000, first + 1}, {2000, first + 2}};
    award(change(saved().Albumdata).OTL_ClassEx += lesson.hours, ofAll);
    award(saved().GradeData.RegEx.at(lesson.subject), ofSubject);
    if (TimedWork::allNeedsEmpty()) award(wornOut);
}

// One of the villagers asks for hours of any subject.
void countForQuests(const Lesson& lesson) {
    constexpr int villager = 0;
    countFirstStep(FirstSteps::hoursOf(lesson.subject), lesson.hours);
    countForRequest(villager, lesson.hours);
}

}  // namespace

// The score is added to, so a second call would count the bonus twice; the energy is simply
// replaced.
Lesson withBonuses(Lesson lesson) {
    lesson.score += bonus(BonusKind::ClassScore).whole();
    lesson.energy = classEffort.perHour();
    return lesson;
}

Refusal whyNotAttend(const Lesson& lesson) {
    for (const Refusal& why : {whyTooTired(static_cast<float>(lesson.energy * lesson.hours)), whyInDebt(), whyUnfit()})
        if (why) return why;
    return {};
}

// Points come from the good hours alone, while hours and fee count in full: 3 hours at score 4
// with 2 good ones give 8 points, 3 hours and a fee of 3000.
void bookClass(const Lesson& lesson, int goodHours) {
    GradeData& grades = change(saved().GradeData);
    const auto score = static_cast<float>(lesson.score * goodHours);
    grades.*subjectRow(lesson.subject).score += score;
    grades.Score_Semester += score;
    grades.RegEx.at(lesson.subject) += lesson.hours;
    save(saved().StatData);
    hub().MoneyCont->UseMoney(lesson.fee());
    countForQuests(lesson);
    countForCards(lesson);
    guide().on(Event::ClassEnded, lesson.hours);
}
