#include "creatures/book/DexOrder.h"

#include "creatures/Rarity.h"
#include "data/tables/Creatures.h"
#include "engine/platform/KeyValues.h"
#include "hub/floor/Bag.h"

namespace {

constexpr const char *SORT_MODE_KEY = "PokedexSortMode", *SORT_ORDER_KEY = "PokedexSortOrder";

}  // namespace

DexOrder DexOrder::stored() {
    return {std::clamp<int>(keyValues().number(SORT_MODE_KEY), ByAttack, ByCopies),
            keyValues().number(SORT_ORDER_KEY, 1) == 1};
}

void DexOrder::store() const {
    keyValues().set(SORT_MODE_KEY, sortMode);
    keyValues().set(SORT_ORDER_KEY, isDescending ? 1 : 0);
}

std::vector<int> DexOrder::creatures() const {
    std::vector<int> sorted(NowUseCreatureList.begin(), NowUseCreatureList.end());
    std::ranges::stable_sort(sorted, {}, [this](int uid) {
        const int copies = itemCount(uid), tier = rarityOf(uid).tier, sign = isDescending ? -1 : 1;
        const std::pair<int, int> values[]{{attackOf(uid), tier}, {tier, 0}, {copies, 0}};
        const auto [value, amongEquals] = values[sortMode];
        return std::tuple(copies == 0, sign * value, sign * amongEquals);
    });
    return sorted;
}
