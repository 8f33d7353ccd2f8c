/*
 * Turns the gains of a food into short texts, leaving out needs that it does not raise.
 */
#include "farm/crafting/FoodHearts.h"

#include "data/texts/TextSetting.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"

std::vector<std::string> foodHearts(int food) {
    const FoodTableData& dish = TextSetting::FoodInfo.at(food);
    // The position is the number that heart() gets, so the order matters. Gains of 3, 0, 0, 2 give
    // two texts, for needs 0 and 3.
    const std::array gains{dish.Hungry, dish.Fun, dish.Clean, dish.Energy};
    std::vector<std::string> hearts;
    for (int need = 0; need < std::ssize(gains); ++need)
        if (gains[need] > 0) hearts.push_back(format("{0}{1}", heart(need), gains[need]));
    return hearts;
}
