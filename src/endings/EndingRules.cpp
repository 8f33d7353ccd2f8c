#include "endings/EndingRules.h"

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "hub/floor/Things.h"
#include "university/GradeScale.h"

namespace {

using Endings = std::vector<int>;

namespace Ending {
constexpr int Jobless = 0, Rich = 1, VeryRich = 2, Tycoon = 3, JobSeeker = 4, FirstProfessor = 5;
constexpr int LargeCompany = 9, MidSizedCompany = 10, SmallCompany = 11, ChickenFarm = 12;
constexpr int Gamer = 33, Enlightened = 34, FirstClub = 35, Busker = 49, ConcertProducer = 50, Fisher = 51;
constexpr int none = -1;
}  // namespace Ending

// By job. The special ending is that of those who come back to it.
constexpr struct JobEnding {
    int plain, special = Ending::none;
    bool counted = true;
} jobEndings[]{{13, 42},
               {18},
               {46},
               {14, 43},
               {19},
               {47},
               {15, 44},
               {20},
               {48},
               {16, 45},
               {21},
               {Ending::none},
               {.plain = 17, .counted = false},
               {22}};

// By skill: the expert, and who also has an audience in one of these hobbies
constexpr struct {
    int expert, famous;
    std::int64_t SkillData::* stage;
    std::int64_t SkillData::* otherStage;
} skillEndings[]{
    {23, 24, &SkillData::D_Youtube, &SkillData::D_Instar},  {25, 26, &SkillData::D_Youtube, &SkillData::D_Instar},
    {27, 28, &SkillData::D_Youtube, &SkillData::D_Youtube}, {29, 30, &SkillData::D_Netple, &SkillData::D_Netple},
    {31, 32, &SkillData::D_Youtube, &SkillData::D_Instar},
};

int indexOfGreatest(const auto& values) { return static_cast<int>(std::ranges::max_element(values) - values.begin()); }

std::array<std::int64_t, 5> skills() {
    const SkillData& all = saved().Skilldata;
    return {all.S_Cook, all.S_Clean, all.S_Talking, all.S_Study, all.S_Power};
}

int moneyEnding() {
    constexpr std::pair<int, double> fortunes[]{{Ending::Tycoon, 1e12}, {Ending::VeryRich, 1e11}, {Ending::Rich, 1e10}};
    for (const auto& [ending, money] : fortunes)
        if (!reachedEnding(ending) && saved().Goodsdata.Me_isMoney >= money) return ending;
    return Ending::none;
}

int professorEnding() {
    constexpr int fondEnough = 300;
    const int faculty = GetTopScoreNum();
    const MessageData* thread = MessageList::MessageDataDic.find(Friend::ProfParsley + faculty);
    return thread && thread->Love >= fondEnough ? Ending::FirstProfessor + faculty : Ending::none;
}

int skillEnding() {
    constexpr int mastery = 5000, audience = 1000;
    const int skill = GetTopSkillNum();
    if (skills()[skill] < mastery) return Ending::none;
    const auto& [expert, famous, stage, otherStage] = skillEndings[skill];
    return std::max(saved().Skilldata.*stage, saved().Skilldata.*otherStage) >= audience ? famous : expert;
}

void addClubs(Endings& endings, ClubEndings clubs) {
    constexpr int allYears = 4;
    for (int club = Club::Alchemy; club <= Club::Busking; ++club) {
        if (saved().Characterdata.ClubEx.at(club) < allYears) continue;
        endings.push_back(Ending::FirstClub + club);
        if (clubs == ClubEndings::First) return;
    }
}

const JobEnding* endingOfJob(int job) { return job >= 0 && job < std::ssize(jobEndings) ? &jobEndings[job] : nullptr; }

void addJob(Endings& endings) {
    constexpr int earlierRuns = 2;
    const int job = GetTopRegExIndex();
    const JobEnding* ending = endingOfJob(job);
    if (!ending) return;
    endings.push_back(ending->plain);
    if (saved().Albumdata.AlbaEnding.at(job) >= earlierRuns) endings.push_back(ending->special);
}

}  // namespace

std::vector<int> GetPossibleEndings(ClubEndings clubs) {
    const std::string grade = GetGradeFromGPA(GradeAverage(saved().GradeData));
    const bool topGrade = grade == "S" || grade == "A+";
    const int music = saved().ClubData.Music;

    Endings endings;
    const auto add = [&](int ending, bool earned = true) {
        if (earned) endings.push_back(ending);
    };
    add(Ending::Enlightened, !reachedEnding(Ending::Enlightened) && saved().Characterdata.Me_Reg >= 99);
    add(moneyEnding());
    add(Ending::Busker, music >= 2000);
    add(Ending::Fisher, saved().Recipedata.Fishing >= 300);
    add(Ending::ConcertProducer, music >= 1000 && topGrade);
    add(Ending::Jobless, grade == "F");
    add(Ending::ChickenFarm, grade == "D-");
    add(Ending::JobSeeker, grade == "D");
    add(professorEnding(), topGrade);
    add(Ending::Gamer, saved().Skilldata.D_Game >= 10'000);
    add(skillEnding());
    addClubs(endings, clubs);
    add(Ending::LargeCompany, topGrade);
    add(Ending::MidSizedCompany, grade == "A");
    add(Ending::SmallCompany, grade == "A-");
    addJob(endings);
    std::erase(endings, Ending::none);
    add(Ending::Enlightened, endings.empty());
    return endings;
}

bool reachedEnding(int ending) { return contains(saved().Albumdata.Ending, ending); }

int GetTopScoreNum() {
    const GradeData& grades = saved().GradeData;
    return indexOfGreatest(
        std::array{grades.TotalScore_H, grades.TotalScore_E, grades.TotalScore_A, grades.TotalScore_L});
}

int GetTopSkillNum() { return indexOfGreatest(skills()); }

int GetTopRegExIndex() {
    const auto& shifts = saved().Albadata.RegEx;
    const bool HasAnyAlbaExperience = std::ranges::any_of(shifts, [](int count) { return count > 0; });
    return HasAnyAlbaExperience ? indexOfGreatest(shifts) : -1;
}

void ApplyEndingSideEffect(int ending) {
    const int job = GetTopRegExIndex();
    const JobEnding* own = endingOfJob(job);
    if (own && own->counted && (ending == own->plain || ending == own->special))
        ++change(saved().Albumdata).AlbaEnding.at(job);
}
