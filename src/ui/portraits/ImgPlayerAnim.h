#pragma once

#include "engine/scene/Object.h"
#include "figures/drawings/PersonDrawing.h"

// Somebody's head and hands, which never keep still, for panels.
class ImgPlayerAnim : public Component {
   public:
    enum Motion { Breathe, Cheer, Paddle, Dance, Wave, Triumph, Despair, Toil, Rejoice, Droop };

    int Kind = Breathe;     // how it moves when it is shown; 5 is Breathe with whatever face it has
    bool Auto = false;      // or anyhow, each time
    bool MeSelect = false;  // or not at all

    void wear(const Look& look);
    void AnimSetting(int motion, int face);  // from now on; -1 keeps the face
    void StopAnim();

    void bind(Binder& b) override;
    void shown() override;
    void hidden() override { StopAnim(); }

   private:
    Routine move(Motion motion);
    void makeFace(int face);
    void rest();

    Look look;
    Ref<Object> hand0, hand1, head;
    Running moving;
};
