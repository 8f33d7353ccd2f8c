#pragma once

#include "engine/scene/Object.h"

class Level;
class Text;

// The alien hunt: how many have been tickled this month, and how much time is left.
class HuntDisplay : public Component {
   public:
    void showCaught(int count);
    void showTime(int left, int of);

    void bind(Binder& b) override;

   private:
    Ref<Level> PosMonsterBar, PosMonsterTimeBar;
    Ref<Text> UI_Bot_textMonsterEX, UI_Bot_textMonsterTime;
    Ref<class Box> time;
};
