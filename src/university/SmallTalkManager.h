#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The club's small talk, on the phone.
class SmallTalkManager : public Component {
   public:
    void STalkFirstSetting(Object& list) { NOT_BUILT(); }
    void ContentAllOpen(int talk, int step) { NOT_BUILT(); }
};
