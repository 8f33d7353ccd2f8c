#pragma once

#include <vector>

#include "engine/scene/Object.h"

// Somebody's circle: how fond they are of the player, and of those whom they have met at the player's.
class LovePanel : public Component {
   public:
    void bind(Binder& b) override;
    void LoveSetting(int npc);

   private:
    Ref<class Text> text_RelT;
    Ref<class ImgPlayerAnim> portrait;
    Ref<class HeadLove> MyLoveObj;
    Ref<Object> LoveList, text_RelExT;
};
