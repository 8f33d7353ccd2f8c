#pragma once

// Texts whose numbers the game works out or keeps in tables, so that no search of the code finds them.

#include "data/tables/Ids.h"

namespace Family {

inline constexpr auto loveTalks =  // T::M
    ids<704>({{235, 338}, {347, 446}, {461, 560}, {575, 674}, {690, 789}, {803, 902}, {917, 1016}});

inline constexpr auto dateLines =  // T::S
    ids<201>({{820, 846}, {858, 914}, {931, 959}, {1009, 1034}, {1059, 1074}, 1076, 1077, {1079, 1088}, {1090, 1123}});

inline constexpr auto dateAnswers =  // T::M
    ids<56>({{339, 346}, {453, 460}, {567, 574}, {681, 688}, {795, 802}, {909, 916}, {1023, 1030}});

inline constexpr auto memories = ids<63>({{14, 76}});  // rows of txt_LoveTable; those before them are photos

}  // namespace Family
