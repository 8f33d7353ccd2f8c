/*
 * Lists the current bonuses in five columns of text. NowGetBuff() walks the table of lines, asks
 * for the bonus of each kind and adds a text to its column. It builds everything anew on showing
 * and on a change of language, as the texts depend on both.
 */
#include "hub/hud/BuffOverview.h"

#include "data/texts/T.h"
#include "engine/base/Split.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "hub/floor/Bonus.h"
#include "life/Buffs.h"

namespace {

// These numbers index columnNames, columns and the texts alike, so a new column needs an entry in
// each.
enum Column { Everyday, Jobs, Classes, Bills, Other };
constexpr std::array columnNames{"text_NowGetBuff_Free", "text_NowGetBuff_Alba", "text_NowGetBuff_Class",
                                 "text_NowGetBuff_Pay", "text_NowGetBuff_etc"};

// What a line is about, and its number among the names of bonuses. The speed that everybody has is told as the same for
// all.
constexpr float faster = 50;
// Rows appear within their column in the order of this table. A row with a value in always shows
// that in place of what the source Always gives.
constexpr struct {
    Column column;
    BonusKind kind;
    int name;
    std::optional<float> always = {};
} lines[]{
    {Everyday, BonusKind::WalkSpeed, 8, faster},
    {Everyday, BonusKind::SkillSpeed, 15, faster},
    {Everyday, BonusKind::AutoPace, 14, faster},
    {Everyday, BonusKind::ActivitySpeed, 10, faster},
    {Jobs, BonusKind::JobSpeed, 11, faster},
    {Jobs, BonusKind::Wage, 0},
    {Jobs, BonusKind::JobEnergy, Buffs::energyCost},
    {Jobs, BonusKind::JobStars, 17},
    {Classes, BonusKind::ClassSpeed, 12, faster},
    {Classes, BonusKind::ClassScore, 3},
    {Classes, BonusKind::ClassEnergy, Buffs::energyCost},
    {Classes, BonusKind::ClassStars, 17},
    {Bills, BonusKind::Rent, 1},
    {Bills, BonusKind::Tuition, 2},
    {Other, BonusKind::Love, 4},
    {Other, BonusKind::MaxEnergy, 5},
    {Other, BonusKind::FarmGrowth, 23},
};

}  // namespace

void BuffOverview::bind(Binder& b) {
    for (int column = Everyday; column <= Other; ++column) b(columnNames[column], columns[column]);
}

void BuffOverview::NowGetBuff() {
    std::array<std::vector<std::string>, 5> texts;
    for (auto& [column, kind, name, always] : lines) {
        const Bonus found = bonus(kind);
        // With a sum of 120, of which 100 come from Always, this tells 120 - 100 + 50 = 70.
        const float amount = always ? found.sum - found.from(BonusSource::Always) + *always : found.sum;
        // Negative amounts are told too; only zero is left out.
        if (amount != 0) texts[column].push_back(Buffs::SettingBuffText(amount, name));
    }
    // This line has no bonus behind it, so the first column is never empty and never shows the
    // dash.
    texts[Everyday].push_back(T::W(227));  // “Auto Actions”
    for (int column = Everyday; column <= Other; ++column)
        columns[column]->set(texts[column].empty() ? "-" : joined(texts[column], "<br/>"));
}
