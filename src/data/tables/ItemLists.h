#pragma once

// Nothing in an item says what kind of item it is: these lists do, by item number.

#include "data/tables/Ids.h"

inline constexpr auto JustItme_num = ids<8>({10, 11, 53, {70, 72}, 123, 130});  // only counted
inline constexpr auto GetItme_num = ids<8>({{2, 6}, 8, 9, 11});                 // random rewards
inline constexpr auto ToolItme_num = ids<3>({3, 4, 5});                         // stand on the desk
inline constexpr auto TVItme_num = ids<2>({8, 9});                              // stand by the TV
inline constexpr auto HandItme_num = ids<4>({2, 6, 11, 128});
inline constexpr auto ClassToolItme_num = ids<2>({3, 4});  // in hand in class and on the way there

inline constexpr auto Potion_num_nomal = ids<6>({28, 29, 35, 41, 44, 47});
inline constexpr auto Potion_num_Super = ids<6>({33, 34, 36, 42, 45, 48});
inline constexpr auto Potion_num_Epic = ids<5>({39, 40, 43, 46, 49});
// Every potion, as the bag shows them
inline constexpr auto Potion_num =
    ids<27>({28, 29, 35, 41, 44, 47, 33, 34, 36, 42, 45, 48, 39, 40, 43, 46, 49, {85, 89}, {132, 136}});
inline constexpr auto GivePotion_num = ids<3>({47, 48, 49});  // make a present
inline constexpr auto ring_num = ids<3>({70, 71, 72});

inline constexpr auto Mushroom_num = ids<5>({37, 38, 50, 51, 90});
inline constexpr auto Ingredient_num = ids<8>({37, 38, 50, 51, 52, 30, 31, 90});
inline constexpr auto seed_num = ids<18>({{93, 109}, 139});
inline constexpr auto Farm_num = ids<17>({{110, 121}, 137, 138, 140, 141, 146});
inline constexpr auto LivestackList = ids<2>({143, 145});

inline constexpr auto QuestItme_num = ids<2>({53, 123});
inline constexpr auto Attack_num = ids<1>({32});
inline constexpr auto Useitem_num = ids<2>({128, 129});  // used from the quick item bar

// Foods that the farm kitchen teaches
inline constexpr auto superRecipe = ids<7>({{93, 99}});
