#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The page about the player.
class InfoControll : public Component {
   public:
    void NameSetting() { NOT_BUILT(); }
    void MenuSetting(int page) { NOT_BUILT(); }
    void Btn_exit() { NOT_BUILT(); }
    void BirdImgSetting() { NOT_BUILT(); }  // after the bird has changed its look
    void MyboomSetting() { NOT_BUILT(); }   // the interest
    void InfoPotionSetting() { NOT_BUILT(); }
};
