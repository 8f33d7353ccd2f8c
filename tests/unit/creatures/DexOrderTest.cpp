/*
 * Puts three creatures in the bag and checks the first four of the book in several orders: the
 * owned three lead in either direction, and the fourth is one that is not owned.
 */
#include "creatures/book/DexOrder.h"

#include "../GameTest.h"
#include "hub/floor/Bag.h"

using DexOrderTest = GameTest;

TEST_F(DexOrderTest, OwnedCreaturesComeFirstEitherWay) {
    constexpr int common = 56, rare = 60, epic = 67;
    addItem(common, 99);
    addItem(rare, 9);
    addItem(epic, 1);
    // By attack, 99 copies lift the common creature above the rare one with 9, but not above a
    // single epic one.
    const std::pair<DexOrder, std::vector<int>> rows[]{{{DexOrder::ByAttack, true}, {epic, common, rare, 73}},
                                                       {{DexOrder::ByRarity, false}, {common, rare, epic, 12}},
                                                       {{DexOrder::ByCopies, true}, {common, rare, epic, 0}},
                                                       {{DexOrder::ByCopies, false}, {epic, rare, common, 0}}};
    for (const auto& [order, first] : rows) {
        const auto all = order.creatures();
        EXPECT_EQ(std::vector(all.begin(), all.begin() + 4), first) << order.sortMode << order.isDescending;
    }
}
