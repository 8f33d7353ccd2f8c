#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// One townsperson in the messenger.
class ProfileSetting : public Component {
   public:
    int NowUID = 0;

    Routine List2Setting(int uid, bool again) {
        NOT_BUILT();
        co_return;
    }
};
