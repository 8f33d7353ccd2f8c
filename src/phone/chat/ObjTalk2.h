#pragma once

#include <cstddef>

#include "engine/scene/Object.h"

// One line of a chat: the player's on the right, the other one's on the left, a photo, or the date between them.
class ObjTalk2 : public Component {
   public:
    void FirstSetting(int npc, std::size_t line);
    Routine typeOut();

    void bind(Binder& b) override;

   private:
    void playTrick(int line);
    Routine swell(Vec2 to);

    Ref<class Box> BG;
    Ref<class Text> _text, date;
    Ref<class Image> img_Photo;
};
