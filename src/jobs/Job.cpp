/*
 * Looks up what belongs to a job by its row number: the texts in the language now set, the picture
 * numbers and the friend who works there. The table lookups go through at(), so a job number
 * outside the table throws.
 */
#include "jobs/Job.h"

#include "data/texts/TextSetting.h"
#include "hub/floor/Things.h"
#include "life/Skills.h"

const AlbaTableData& jobRow(int job) { return TextSetting::AlbaInfo.at(job); }
std::string jobName(int job) { return jobRow(job).Lang[TextSetting::Langint]; }
std::string howToGet(int job) { return jobRow(job).Req[TextSetting::Langint]; }

int jobEmblem(int job) {
    constexpr std::array AlbaIconNum{68, 71, 70, 69, 74, 75, 72, 76, 79, 77, 80, 81, 73, 78, 82};
    return AlbaIconNum.at(job);
}

JobSkill skillOf(int job) {
    constexpr std::array words{21, 23, 22, 20, 19};
    const int skill = jobRow(job).Skill;
    return {skillIcon(skill), words.at(skill)};
}

std::optional<int> friendAt(int job) {
    if (job == Job::Cafe) return Friend::Hugo;
    if (job == Job::CornerShop) return Friend::Timo;
    if (job == Job::CostumeShop) return Friend::Lila;
    return {};
}
