/*
 * Decides which jobs open up, what they pay and what a shift changes in the saved game. A job that
 * has been earned goes from the openings table into NowGetAlba, and takeAnnouncedJob moves it on
 * to GetAlba. For a finished shift bookShift is the way in: it turns the hours into level and wage
 * first, then feeds the counters for cards, the villager's request and the guide.
 */
#include "jobs/JobRules.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/tables/Tables.h"
#include "data/tables/Wages.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Bonus.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "jobs/Job.h"
#include "life/Calendar.h"
#include "life/Skills.h"
#include "quests/FirstSteps.h"
#include "quests/VillagerRequests.h"

namespace {

// In the order in which they are announced. The second jobs of the café, the corner shop and the costume shop come with
// their endings, at the end of a run.
struct Opening {
    int job;
    std::int64_t SkillData::* skill;
    int atLeast;
    std::optional<int> orEnding;
};
// Either condition is enough: the building site opens at 5000 S_Power or with ending 17. A null
// skill or an empty ending means that there is no such way to the job.
constexpr Opening openings[]{
    {Job::Parcels, &SkillData::S_Power, 50, {}},
    {Job::BuildingSite, &SkillData::S_Power, 5000, 17},
    {Job::Tutoring, &SkillData::S_Study, 50, {}},
    {Job::Academy, &SkillData::S_Study, 5000, 16},
    {Job::Restaurant, nullptr, 0, 18},
    {Job::Movers, nullptr, 0, 19},
    {Job::FunFair, nullptr, 0, 20},
};

// Counters that only lead to cards stop a little after the last one.
void count(int& counter, int more, int last, std::initializer_list<Milestone> cards) {
    // The check comes before the sum, so the last step may pass the limit: with last at 1499, a
    // counter at 1499 still takes 8 more, and then stays at 1507.
    if (counter > last) return;
    counter += more;
    award(counter, cards);
}

void countForCards(int job, int good, int bad) {
    AlbaData& jobs = change(saved().Albadata);
    const bool weekend = realWeekday() == 0 || realWeekday() >= 5;
    if (saved().Goodsdata.Quest3_Egg >= 10) award(weekend ? 139 : 138);
    if (job == Job::Cafe) count(jobs.Cafe_fail, bad, 1499, {{500, 126}, {1000, 127}});
    if (job == Job::CornerShop) count(jobs.CVS_fail, bad, 1499, {{500, 124}, {1000, 125}});
    if (job == Job::CostumeShop) count(jobs.Cos_fail, bad, 1499, {{500, 128}, {1000, 129}});
    count(jobs.AlbaSuc, good, 11'999, {{2500, 130}, {5000, 131}, {10'000, 132}});
    constexpr Milestone hours[]{{2500, 26}, {5000, 27}};
    award(change(saved().Albumdata).OTL_AlbaEx += good + bad, hours);
}

// One of the villagers asks for hours at the three first jobs, one after the other.
void countForVillager(int job, int hours) {
    constexpr int villager = 14;
    constexpr std::array asked{Job::CornerShop, Job::CostumeShop, Job::Cafe};
    // The number of the accepted request picks the job, so during request 1 only hours at the
    // costume shop count.
    if (const auto request = acceptedRequest(villager); request && asked.at(*request) == job)
        countForRequest(villager, hours);
}

}  // namespace

float hourlyPay(int job) {
    const double wage = saved().Albadata.Wage.at(job);
    // The bonus is a percentage of the saved wage: 200 with a sum of 50 gives 300.
    return static_cast<float>(wage + wage * bonus(BonusKind::Wage).sum / 100);
}

void NewAlbaCheckFirst() {
    AlbaData& jobs = saved().Albadata;
    for (const auto& [job, skill, atLeast, ending] : openings) {
        // A job in either list is passed over below, so this can run at each opening of the window
        // without queueing a job twice.
        const bool earned =
            (skill && saved().Skilldata.*skill >= atLeast) || (ending && contains(saved().Albumdata.Ending, *ending));
        if (earned && !contains(jobs.GetAlba, job) && !contains(jobs.NowGetAlba, job))
            change(jobs).NowGetAlba.push_back(job);
    }
}

// Needs a waiting job, as at(0) throws on an empty list. A job that the player already has is not
// added again, but still leaves the queue, so the next one can follow.
void takeAnnouncedJob() {
    AlbaData& jobs = change(saved().Albadata);
    if (const int job = jobs.NowGetAlba.at(0); !contains(jobs.GetAlba, job)) jobs.GetAlba.push_back(job);
    jobs.NowGetAlba.erase(jobs.NowGetAlba.begin());
}

std::vector<int> lockedJobs() {
    std::vector<int> locked;
    for (int job = 0; job < Job::count; ++job)
        if (job != Job::Library && !contains(saved().Albadata.GetAlba, job)) locked.push_back(job);
    return locked;
}

std::vector<int> jobsInOrder() {
    const AlbaData& jobs = saved().Albadata;
    const SettingData& settings = saved().Settingdata;
    // Sorting a copy leaves the saved order as it is. Negated keys put the highest first, with the
    // lower job number leading on a tie; the reversal below turns ties round too.
    std::vector<int> order = jobs.GetAlba;
    if (settings.SortAlba_Kind == 0)
        std::ranges::sort(order, {}, [&](int job) { return std::tuple(-jobs.LV[job], -jobs.EXP[job], job); });
    else std::ranges::sort(order, {}, [&](int job) { return std::pair(-jobs.Wage[job], job); });
    if (!settings.SortAlba_UpDown) std::ranges::reverse(order);
    return order;
}

void AlbaLVCheck(AlbaData& jobs, int job, int hours) {
    jobs.RegEx.at(job) += hours;
    float& experience = jobs.EXP.at(job) += static_cast<float>(hours);
    int& level = jobs.LV.at(job);
    // One shift can bring several levels, and the rest carries over: 350 hours at level 1 pay 100
    // and then 200, which leaves 50 at level 3.
    while (experience >= static_cast<float>(hoursOfLevel(level)))
        experience -= static_cast<float>(hoursOfLevel(level++));
    jobs.Wage.at(job) = wageAt(jobRow(job).Price, level);
}

void OtherAlbaLVCheck(AlbaData& jobs, int job, int times) {
    constexpr float level = 100;
    // At most one level comes from a call, and what is above 100 stays for the next.
    if ((jobs.EXP_other.at(job) += static_cast<float>(times)) < level) return;
    jobs.EXP_other[job] -= level;
    ++jobs.LV_other.at(job);
    jobs.Wage_other.at(job) += job == 0 ? 100'000 : 1;
}

std::int64_t quickGigPay() {
    return std::int64_t{saved().Albadata.Wage_other.at(0)} * (hub().calendar->vacation() ? 2 : 1);
}

void SkillCheck(int job) {
    const int skill = jobRow(job).Skill, gain = saved().Characterdata.PlusAb + 1;
    skillPoints(skill) += gain;
    // The points were changed through a reference and not through change(), so the save is asked
    // for here.
    save(saved().Skilldata);
    countFirstStep(FirstSteps::skillAtWork(skill), gain);
    guide().on(Event::SkillTrained, skill);
}

void bookShift(int job, int good, int bad) {
    // Bad hours bring as much experience as good ones; only the card counters tell them apart.
    const int hours = good + bad;
    AlbaLVCheck(change(saved().Albadata), job, hours);
    StatData& needs = change(saved().StatData);
    for (float* need : {&needs.St_isHungry, &needs.St_isFun, &needs.St_isClean}) *need = std::floor(*need);
    countForCards(job, good, bad);
    countForVillager(job, hours);
    guide().on(Event::WorkEnded, hours);
}
