/*
 * Holds the messenger's calls for one townsperson, named by uid; each body is NOT_BUILT(), and the
 * co_return makes the three Routines coroutines.
 */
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
    Routine Cor_NPCLoveSetting(int uid, bool accepted) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_NPCPartingSetting(int uid) {
        NOT_BUILT();
        co_return;
    }
    void InviteSuccess(int uid) { NOT_BUILT(); }
};
