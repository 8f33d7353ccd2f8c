#pragma once

#include <string>

#include "engine/scene/Component.h"

// Passing words that need no answer, and the strip beside the player outdoors.
class Popups : public Component {
   public:
    // Kind 0 at home, if the player likes small talk; 1 beside the job bar, 2 outdoors, 3 said by the bird
    void SpawnObject(int kind, int icon, std::string text);

    void Trs_TalkNotice_chick_Setting();  // outdoors, with the things that can be used there
    void Trs_JustTalkNotice();            // without them

    static std::string FormatTime(int seconds);  // 01:05

    void created() override;

   private:
    struct Strip {
        Ref<Object> place;
        double lifetime;  // of its bubbles, in real time
    };
    std::array<Strip, 4> strips;  // by kind
};
