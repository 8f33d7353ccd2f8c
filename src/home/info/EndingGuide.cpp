/*
 * Writes the text that tells the player which endings are within reach and which two are close to
 * the first of them. endingGuide lists the possible endings with their conditions, then adds the
 * similar ones from GetSimilarEndingNums, which prefers a fixed table and fills up from the list
 * of all endings. The number -1 stands for no ending yet and passes through all of this without
 * indexing a table.
 */
#include "home/info/EndingGuide.h"

#include "data/tables/Ids.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"

namespace {

// Both the width of a table row and the number at which the search for substitutes stops.
constexpr std::size_t hints = 2;

// By ending. The last three have none of their own.
constexpr std::array<int, hints> SimilarEndingPriority[]{
    {12, 4},  {2, 3},   {1, 3},   {2, 1},   {12, 0},  {6, 7},   {5, 7},   {6, 8},   {7, 6},   {10, 11},
    {9, 11},  {10, 9},  {0, 4},   {42, 18}, {43, 19}, {44, 20}, {45, 21}, {22, 47}, {46, 13}, {14, 20},
    {48, 19}, {16, 45}, {17, 47}, {24, 25}, {23, 26}, {26, 23}, {25, 24}, {28, 29}, {27, 30}, {30, 27},
    {29, 28}, {32, 33}, {31, 33}, {31, 32}, {13, 23}, {36, 37}, {35, 37}, {36, 38}, {37, 39}, {38, 40},
    {39, 41}, {40, 39}, {13, 18}, {14, 19}, {15, 20}, {16, 21}, {18, 13}, {17, 22}, {20, 19},
};

const auto& names = TextSetting::Txt_Ending_Name;
const auto& conditions = TextSetting::Txt_Ending_EX;

// Both text tables have to contain the number, as they may differ in length.
bool IsValidEndingIndex(int ending) {
    return ending >= 0 && ending < std::ssize(names) && ending < std::ssize(conditions);
}

// The range is tested first, so a number such as -1 gives false before it can be used as an index.
bool has(const std::vector<std::string>& texts, int ending) {
    return IsValidEndingIndex(ending) && !texts[ending].empty();
}

std::string GetEndingDisplayText(int ending) { return has(names, ending) ? names[ending] : "???"; }
std::string GetEndingConditionText(int ending) { return has(conditions, ending) ? conditions[ending] : "-"; }

std::string GetSimilarEndingGuideTextOnly(int ending) {
    std::string text;
    for (int similar : GetSimilarEndingNums(ending))
        text += "\n\n" + GetEndingDisplayText(similar) + "\n" + inBrackets(GetEndingConditionText(similar));
    // “Endings Close to Yours”
    return format("<color=#D97F0E><{0}></color>{1}", T::W(606), text.empty() ? "\n\n-" : text);
}

}  // namespace

std::vector<int> GetSimilarEndingNums(int ending) {
    std::vector<int> similar;
    // Ending 0 gets 12 and 4 from its row. An ending without a row gets nothing here, and numbers
    // outside the text tables are dropped.
    if (ending >= 0 && ending < std::ssize(SimilarEndingPriority))
        std::ranges::copy_if(SimilarEndingPriority[ending], std::back_inserter(similar), IsValidEndingIndex);
    // Fills the places left with the lowest numbers that have both a name and a condition, leaving
    // out the ending itself and those already taken. For -1 this supplies both. The result is
    // shorter than two when too few endings have texts.
    for (int other = 0; other < std::ssize(names) && similar.size() < hints; ++other)
        if (other != ending && has(names, other) && has(conditions, other) && !contains(similar, other))
            similar.push_back(other);
    return similar;
}

std::string endingGuide(const std::vector<int>& possible) {
    // The first entry counts as the one the player is heading for, so the order of the list
    // matters.
    const int current = possible.empty() ? -1 : possible.front();
    const std::string name = possible.empty() ? "-" : GetEndingDisplayText(current);
    // “You're on your way to: {ending} (if there are more, you choose at graduation)”
    std::string text = fill(T::S(983), {{"ending", "<color=#FF0000>" + name + "</color>"}}) + "\n\n";
    for (int ending : possible)
        text += format("[{0}]\n{1}\n\n", GetEndingDisplayText(ending), GetEndingConditionText(ending));
    return text + GetSimilarEndingGuideTextOnly(current);
}
