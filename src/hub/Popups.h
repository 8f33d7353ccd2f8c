#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Passing words that need no answer.
class Popups : public Component {
   public:
    // Kind 0 at home, 1 beside the job bar, 2 outdoors, 3 said by the bird
    void SpawnObject(int kind, int icon, std::string text) { NOT_BUILT(); }

    void Trs_TalkNotice_chick_Setting() { NOT_BUILT(); }  // outdoors: with the things that can be used there
    void Trs_JustTalkNotice() { NOT_BUILT(); }            // without them
};
