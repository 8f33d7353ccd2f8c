#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The club's small talk, on the phone.
class SmallTalkManager : public Component {
   public:
    static constexpr std::array NowUseIndex{0, 1, 8, 11, 14, 15, 16, 20, 24, 28, 37, 38, 39};
    static bool waits();  // for this week's answer

    void STalkFirstSetting(Object& list) { NOT_BUILT(); }
    void ContentAllOpen(int talk, int step) { NOT_BUILT(); }
};
