#include "npc/LoveDateManager.h"

#include <vector>

#include "data/texts/T.h"
#include "hub/ControllCenter.h"
#include "ui/scenes/RealSelect.h"
#include "ui/scenes/Stage.h"

namespace {

// The talks of a date have codes in a row: some lead to its next steps, and the last ones to the memory of its good and
// its bad end.
struct DateTalks {
    int partner, date, code;
    std::vector<int> steps;
    int memory, ends = 2;
};
const DateTalks talks[]{{7, 0, 69, {1, 2}, 14},         {7, 1, 73, {1, 2, 3}, 16}, {7, 2, 78, {1}, 18},
                        {7, 3, 81, {1, 2}, 20},         {10, 0, 85, {1, 2}, 23},   {10, 1, 89, {1}, 25},
                        {10, 2, 92, {1}, 27},           {10, 3, 95, {1}, 29},      {8, 0, 98, {1, 2, 3}, 32},
                        {8, 1, 103, {1, 2}, 34},        {8, 2, 107, {1}, 36},      {8, 3, 110, {1}, 38},
                        {11, 0, 113, {1, 5, 6}, 41, 1}, {11, 1, 118, {1, 2}, 43},  {11, 2, 122, {1, 2, 5}, 45},
                        {11, 3, 127, {1, 2}, 47},       {6, 0, 132, {1}, 50},      {6, 1, 135, {1, 2}, 52},
                        {6, 2, 139, {1, 2}, 54},        {6, 3, 143, {1, 2}, 56},   {9, 0, 150, {1, 2, 3, 4, 7}, 59},
                        {9, 1, 157, {1, 2}, 61},        {9, 2, 161, {1, 2}, 63},   {9, 3, 165, {1, 2}, 65},
                        {12, 0, 169, {1, 2, 3}, 68},    {12, 1, 174, {1, 2}, 70},  {12, 2, 178, {1, 2, 3, 4, 5}, 72},
                        {12, 3, 185, {1, 2, 3}, 74}};

// Of friends 6, 7 and so on: the first of eight answers, two for each date, and which of the two is right
constexpr struct {
    int answer;
    std::array<int, 4> right;
} questions[]{{795, {0, 1, 0, 0}}, {339, {1, 0, 1, 1}}, {567, {0, 0, 0, 0}}, {909, {0, 0, 0, 1}},
              {453, {0, 0, 1, 0}}, {681, {1, 1, 1, 1}}, {1023, {0, 0, 0, 0}}};

}  // namespace

void LoveDateManager::created() {
    for (auto& [partner, date, first, steps, memory, ends] : talks) {
        int code = first;
        for (int step : steps) stage().after(code++, [=, this] { return Cor_Date(partner, date, step); });
        for (int end = 0; end < ends; ++end) stage().after(code++, [=, this] { MemoryCheck(memory + end); });
    }
}

RoutineOf<bool> LoveDateManager::ask() {
    const auto& [answers, right] = questions[NowLoveDateMode - 6];
    int first = answers + 2 * NowLoveDateMode_index, second = first + 1;
    if (NowLoveDateMode == 10 && NowLoveDateMode_index == 2) std::swap(first, second);
    _loveSunFail = co_await hub().RSelect->askOnDate({T::M(first), T::M(second)}, right.at(NowLoveDateMode_index));
    co_return _loveSunFail;
}
