#pragma once

#include "engine/scene/Component.h"

// What is there for free: the sparrow's stars, two boosts and the day's contest points. And money for gems.
class InappSetting : public Component {
   public:
    static bool pointsWait();  // today's first, until they are taken

    void bind(Binder& b) override;
    void shown() override;

   private:
    void AdsBuffSetting();
    void MiniGamePointSetting2();
    void MiniPoint_Today();
    void MiniPoint_Ads();
    void Btn_SparrowGift();

    Ref<Object> boosts, points, exchange, Dot_minigame;
    Ref<class Countdown> Btn_Lock;
    Ref<class Text> text_minigamepoint;
};
