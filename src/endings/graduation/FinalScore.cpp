#include "endings/graduation/FinalScore.h"

#include "data/records/NpcloveData.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "endings/graduation/Bonds.h"
#include "engine/base/Format.h"
#include "university/GradeScale.h"

namespace {

using Part = FinalScore::Part;

Part counted(std::string title, int pointsEach, double count) {
    return {std::move(title), format("{0} × {1:n0}", pointsText(pointsEach), count), pointsEach * count};
}

Part album() {
    std::size_t pictures = saved().Albumdata.OTL.size() + saved().Albumdata.Ending.size();
    for (const auto& [uid, romance] : NpcloveList::NpcloveDataDic) pictures += romance.Memory.size();
    return counted(T::W(2214), 200, static_cast<double>(pictures));  // “Whole album (events, endings, sweetheart)”
}

Part grades() {
    constexpr int forEach = 2000;
    const float average = GradeAverage(saved().GradeData);
    // “Grade Average”
    return {T::W(263), format("{0} × {1:F1}", pointsText(forEach), average), std::round(forEach * average)};
}

Part skills() {
    constexpr double most = 10'000;
    const SkillData& all = saved().Skilldata;
    double sum = 0;
    for (const std::int64_t skill : {all.S_Cook, all.S_Clean, all.S_Talking, all.S_Study, all.S_Power})
        sum += static_cast<double>(skill);
    Part part = counted(T::W(2217), 1, std::min(sum, most));  // “Total Skills”
    part.capped = sum > most;
    return part;
}

}  // namespace

FinalScore finalScore() {
    const double shiftsAndClasses = saved().Albumdata.OTL_AlbaEx + saved().Albumdata.OTL_ClassEx;
    const double love = GetTotalNPCLove();
    return {{album(), counted(T::W(2215), 1000, saved().FurData.HouseLV + 1),  // “Home Level”
             grades(),
             // “Total University & Jobs” “Total Friendship”
             counted(T::W(2216), 5, shiftsAndClasses), skills(), Part{T::W(2218), format("♥{0:n0}", love), love}}};
}

double FinalScore::total() const {
    double sum = 0;
    for (const Part& part : parts) sum += part.points;
    return sum;
}
