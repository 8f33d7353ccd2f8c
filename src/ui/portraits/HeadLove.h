#pragma once

#include "engine/scene/Component.h"

// Somebody's face, with how much a friend loves them: their level in words, a bar, and a second one for sweethearts.
class HeadLove : public Component {
   public:
    enum Who { Me, Friend };
    void HeadSetting(int who, int uid, float love);  // uid -1: whose page the phone shows

    void bind(Binder& b) override;

   private:
    Ref<class HEAD> head;
    Ref<class Text> text_Name;
    Ref<class Level> Bar_, Bar_love;
};
