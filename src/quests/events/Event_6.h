#pragma once

#include "engine/scene/Component.h"

// June's plant. Each watering lets it grow, until the soil is soaked; it dries overnight.
class Event_6 : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void BarSetting();
    void Btn_Water();
    void PlayWaterDropEffect();

    Ref<class Text> text_title;
    Ref<class Level> growth, water;
    Ref<class Box> Btnwater, WaterImg;
    Ref<class Image> GrowImg;
};
