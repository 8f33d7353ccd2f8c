#include "economy/counters/CreatureOdds.h"

#include "data/tables/Creatures.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "hub/floor/Things.h"

namespace {

constexpr auto rare = ids<7>({{60, 66}});
constexpr auto rarer = ids<4>({{81, 84}});
constexpr auto alpacas = ids<5>({{74, 78}});
constexpr std::array golden{Item::GoldenAlpaca}, rainbow{Item::RainbowAlpaca};

// The chance of each one of them
void addLine(std::string& odds, std::span<const int> creatures, std::string_view percent) {
    std::string names;
    for (int creature : creatures) names += (names.empty() ? "" : ", ") + TextSetting::Txt_Item_Lang.at(creature);
    odds += format("{0}{1} ({2}%)", odds.empty() ? "" : "\n\n", names, percent);
}

}  // namespace

std::string boxOdds(int box) {
    using Lines = std::vector<std::pair<std::span<const int>, const char*>>;
    const Lines regular{{CreatureRank_nomal, "18"}, {rare, "1.43"}, {golden, "0.002"}};
    const Lines deluxe{{CreatureRank_nomal, "17"}, {rare, "1.214"}, {rarer, "1"}, {alpacas, "0.5"}, {rainbow, "0.002"}};
    std::string odds;
    for (const auto& [creatures, percent] : box == Item::CreatureBox ? regular : deluxe)
        addLine(odds, creatures, percent);
    return odds;
}

std::string petCentreOdds() {
    std::string odds;
    for (const auto& [creatures, percent] : CalculatePercentsStatic())
        addLine(odds, creatures, format("{0:F3}", percent / static_cast<float>(creatures.size())));
    return odds;
}
