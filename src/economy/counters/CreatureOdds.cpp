/*
 * Writes out the chances of the creature draws, one paragraph for each group of equally likely
 * creatures. The boxes' chances are fixed numbers kept here, so a change to those draws needs a
 * change here too. Those of the pet centre come from CalculatePercentsStatic.
 */
#include "economy/counters/CreatureOdds.h"

#include "data/tables/Creatures.h"
#include "data/texts/Labels.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Split.h"
#include "hub/floor/Things.h"

namespace {

constexpr auto rare = ids<7>({{60, 66}});
constexpr auto rarer = ids<4>({{81, 84}});
constexpr auto alpacas = ids<5>({{74, 78}});
constexpr std::array golden{Item::GoldenAlpaca}, rainbow{Item::RainbowAlpaca};

}  // namespace

// “{0} ({1}%)”
std::string withOdds(const std::string& prize, std::string_view percent) { return format(T::W(1260), prize, percent); }

std::string withOddsOfEach(std::span<const int> creatures, std::string_view percent) {
    std::vector<std::string> names;
    for (int creature : creatures) names.push_back(TextSetting::Txt_Item_Lang.at(creature));
    // “{0} ({1}% each)”
    return names.size() == 1 ? withOdds(names.front(), percent) : format(T::W(1261), listed(names), percent);
}

std::string boxOdds(int box) {
    using Lines = std::vector<std::pair<std::span<const int>, double>>;
    // These percentages are for each single creature, not for its group: seven rare ones at 1.43
    // make about 10 together.
    const Lines regular{{CreatureRank_nomal, 18}, {rare, 1.43}, {golden, 0.002}};
    const Lines deluxe{{CreatureRank_nomal, 17}, {rare, 1.214}, {rarer, 1}, {alpacas, 0.5}, {rainbow, 0.004}};
    std::vector<std::string> odds;
    for (const auto& [creatures, percent] : box == Item::CreatureBox ? regular : deluxe)
        odds.push_back(withOddsOfEach(creatures, format("{0:0.###}", percent)));
    return joined(odds, "\n\n");
}

std::string petCentreOdds() {
    std::vector<std::string> odds;
    // Here the percentage belongs to the whole group and is shared out evenly: 5 among 4 creatures
    // is shown as 1.250 each.
    for (const auto& [creatures, percent] : CalculatePercentsStatic())
        odds.push_back(withOddsOfEach(creatures, format("{0:F3}", percent / static_cast<float>(creatures.size()))));
    return joined(odds, "\n\n");
}
