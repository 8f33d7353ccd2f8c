/*
 * Looks up what a creature's rarity brings, and ranks the player's creatures by the attack that
 * follows from it.
 */
#include "creatures/Rarity.h"

#include "data/records/ItemData.h"
#include "data/tables/Creatures.h"
#include "hub/floor/Bag.h"

namespace {

constexpr Rarity table[]{{CreatureRank_nomal, 1, 469, "Gray", 10, 10},
                         {CreatureRank_rare, 2, 470, "OrangeYellow", 100, 30},
                         {CreatureRank_super, 3, 471, "Purple", 10'000, 70},
                         {CreatureRank_epic, 4, 472, "Pink", 100'000, 120}};
constexpr Rarity toy{{}, 0, 469, "Black", 0, 0};

}  // namespace

std::span<const Rarity> rarities() { return table; }

const Rarity& rarityOf(int creature) {
    for (const Rarity& rarity : table)
        if (contains(rarity.creatures, creature)) return rarity;
    // Whatever is in none of the four lists counts as a toy, so callers get a valid entry for any
    // number.
    return toy;
}

// Three copies of a rare creature make 3 * 100 = 300.
int attackOf(int creature) { return itemCount(creature) * rarityOf(creature).attack; }

std::vector<int> ownedCreatures() {
    std::vector<int> owned;
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (contains(CreatureList, uid)) owned.push_back(uid);
    // Creatures of equal attack keep the order of the dictionary.
    std::ranges::stable_sort(owned, std::greater(), attackOf);
    return owned;
}
