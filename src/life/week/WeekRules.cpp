#include "life/week/WeekRules.h"

#include "data/records/GradeData.h"
#include "data/tables/Ids.h"
#include "data/tables/Year.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "hub/floor/Things.h"
#include "life/sky/SkyControll.h"

Greeting greetingOf(int month, int week, bool noTuition) {
    // “It's exam week! Exams first.” “Exams are next week. Time to study!”
    if (isExamMonth(month) && week >= 3) return {T::S(week == lastWeekOfMonth ? 257 : 298), Emblem::ExamWeek};
    if (week < lastWeekOfMonth) return {T::S(258), Emblem::NewWeek};   // “A brand-new week begins!”
    if (!isTuitionMonth(month)) return {T::S(299), Emblem::RentWeek};  // “Rent is due this week!”
    // “Rent is due this week!” “no tuition this time” “Rent and tuition are due this week!”
    return {noTuition ? withRemark(T::S(299), T::S(301)) : T::S(300), Emblem::TuitionWeek};
}

std::vector<Visitor> visitorsOf(int month, int week) {
    struct Visit {
        Visitor visitor;
        int week;
        std::vector<int> months;
    };
    static const Visit visits[]{{Visitor::Merchant, 2, {3, 4, 5, 6, 10, 11, 12}},
                                {Visitor::Ghost, 2, {7}},
                                {Visitor::Snowman, 2, {1}},
                                {Visitor::Stranger, 3, {3, 9}},
                                {Visitor::Seller, 3, {4, 5, 6, 7, 8, 10, 11, 12}},
                                {Visitor::Zombie, 4, {10}}};
    std::vector<Visitor> coming;
    for (const Visit& visit : visits)
        if (visit.week == week && contains(visit.months, month)) coming.push_back(visit.visitor);
    return coming;
}

// Summer and winter are wetter, and each has one week that is never clear.
Weather drawWeather(int month, int week) {
    using enum Weather;
    const bool summer = seasonOf(month) == Season::Summer, winter = seasonOf(month) == Season::Winter;
    const bool always = week == 2 && (month == Month::August || month == Month::February);
    if (!always && dice().below(summer || winter ? 4 : 8) != 0) return Clear;
    return winter ? Snow : Rain;
}

bool hasScholarship(const GradeData& grades, int semesterSlot) {
    std::string grade;
    if (semesterSlot >= 0)
        for (const unsigned char sign : grades.TotalScore[semesterSlot])
            if (!std::isspace(sign)) grade += static_cast<char>(std::toupper(sign));
    return grades.NoTuti || grade == "A+" || grade == "S";
}
