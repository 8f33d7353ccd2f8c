#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// One townsperson in the messenger.
class ProfileSetting : public Component {
   public:
    int NowUID = 0;

    Routine List2Setting(int uid, bool again) {
        NOT_BUILT();
        co_return;
    }
};
