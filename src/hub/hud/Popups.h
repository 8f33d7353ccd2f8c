#pragma once

#include <string>

#include "engine/scene/Component.h"
#include "hub/floor/Telling.h"

// Passing words that need no answer, and the strip beside the player outdoors.
class Popups : public Component {
   public:
    void SpawnObject(Bubble kind, int icon, std::string text);
    void remark(int icon, std::string text);  // outdoors, and once, however often the player runs past
    void adviceTaken();                       // the bird no longer asks for what is done
    void liftOver(bool talk);                 // what passes by is read above the talk box
    void clearFoot(bool explains);            // no button looks out behind who explains a window
    int passingBy() const;                    // bubbles at home
    bool speaks(Bubble kind) const;           // something is still to be read there
    bool says(Bubble kind, const std::string& text) const;

    void Trs_TalkNotice_chick_Setting();  // outdoors, with the things that can be used there
    void Trs_JustTalkNotice();            // without them

    void created() override;

   private:
    struct Strip {
        Ref<Object> place;
        double lifetime;  // of its bubbles, in real time
    };
    const Strip& stripOf(Bubble kind) const { return strips.at(static_cast<int>(kind)); }

    std::array<Strip, 4> strips;  // by kind
};
