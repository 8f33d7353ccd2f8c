#pragma once

#include <utility>
#include <vector>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The end of a run, and the beginning of the next.
class EndingRank : public Component {
   public:
    std::vector<std::pair<int, int>> MutualLoverKeys;  // friends who found each other
    int CurrentCoupleIndex = 0;                        // who tells of it now
    bool hasCoupleOverlap = false;                     // the first two couples share a person

    void RegSetting(bool ranking) { NOT_BUILT(); }
    Routine GraduationSetting(int step) {
        NOT_BUILT();
        co_return;
    }
    void FriendEnding() { NOT_BUILT(); }  // after the ending's card
    void GoRegScreen() { NOT_BUILT(); }
    void EndingRankFirstSetting() { NOT_BUILT(); }  // after the last week
};
