/*
 * Closes a semester in the saved game and hands out what follows from it. closeSemester turns the
 * semester's score into a letter, stores it, and passes it on to cards, quests and messages. Only
 * then does it move the points of each subject into its total and clear them. The finished flag of
 * the semester's slot keeps a second call from doing any of this again.
 */
#include "university/exams/SemesterRules.h"

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "phone/messages/Messages.h"
#include "quests/FirstSteps.h"
#include "quests/VillagerRequests.h"
#include "university/GradeScale.h"
#include "university/Subjects.h"

namespace {

constexpr int lastYear = 4;

// From F 0 to S 5, whatever sign follows
int rankOf(const std::string& letter) { return static_cast<int>(std::string_view("FDCBAS").find(letter.front())); }

// The card is 3 plus the rank of the first letter: "A+" has rank 4 and gives card 7. As a top
// grade it gives card 9 too, and card 10 can follow in the last semester.
void awardCards(const std::string& letter) {
    constexpr int forAnF = 3, forScholarship = 9, withHonours = 10;
    const Calendar& date = *hub().calendar;
    award(forAnF + rankOf(letter));
    if (isTopGrade(letter)) award(forScholarship);
    if (date.isNowGrade == lastYear && date.isNowSemester == 2 && GradeAverage(saved().GradeData) >= 4.5f)
        award(withHonours);
}

// One of the villagers wants to see a C, then a B, then an A.
void countForQuests(const std::string& letter) {
    constexpr int villager = 15;
    if (isTopGrade(letter)) countFirstStep(FirstSteps::TopGrades);
    // Requests 0, 1 and 2 ask for ranks 2, 3 and 4, so a B (3) meets request 1 but not request 2.
    // Better letters count as well.
    const std::optional<int> request = acceptedRequest(villager);
    if (request && *request <= 2 && rankOf(letter) >= rankOf("C") + *request) countForRequest(villager);
}

// The professors say hello after the first exam, and at the end of each year one of them praises a top grade.
void sendMessages(const GradeData& grades, const std::string& letter) {
    Messages& messages = *hub().messages;
    const int year = hub().calendar->isNowGrade;
    const bool summer = hub().calendar->isNowSemester == 1;
    for (int subject = 0; subject < Subject::taught; ++subject)
        if (const SubjectRow& row = subjectRow(subject); summer && year == 1 && grades.*row.score != 0)
            messages.MakeMessage(row.professor, 0);
    if (!summer && isTopGrade(letter)) messages.MakeMessage(subjectRow(GetHighestScoreIndex(grades)).professor, year);
    messages.MakeMessage(summer ? Friend::Mum : Friend::Dad, year);
}

}  // namespace

std::string semesterLetter() { return saved().GradeData.TotalScore.at(currentSemesterSlot()); }

bool isTopGrade(const std::string& letter) { return letter == "S" || letter == "A+"; }

int GetHighestScoreIndex(const GradeData& grades) {
    // Points are compared without their fraction: 80.2 and 80.9 are equal, and the earlier subject
    // stays the best.
    const auto points = [&](int subject) { return static_cast<int>(grades.*subjectRow(subject).score); };
    int best = 0;
    for (int subject = 1; subject < Subject::taught; ++subject)
        if (points(subject) > points(best)) best = subject;
    return best;
}

void closeSemester() {
    GradeData& grades = change(saved().GradeData);
    const int slot = currentSemesterSlot();
    if (std::exchange(grades.ExamFinish.at(slot), true)) return;
    const std::string letter = grades.TotalScore.at(slot) =
        GetGrade(static_cast<int>(semesterScore(grades)), hub().calendar->isNowGrade - 1);
    const bool isLast = slot + 1 == std::ssize(grades.TotalScore);
    grades.NoTuti = isTopGrade(letter) && !isLast;  // no tuition is left to waive
    awardCards(letter);
    countForQuests(letter);
    // This reads the scores of the single subjects, so it must come before the loop that empties
    // them.
    sendMessages(grades, letter);
    for (int subject = 0; subject < Subject::count; ++subject) {
        const SubjectRow& row = subjectRow(subject);
        grades.*row.total += std::exchange(grades.*row.score, 0.f);
    }
    grades.Score_Semester = 0;
}
