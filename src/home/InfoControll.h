#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The page about the player.
class InfoControll : public Component {
   public:
    int NowBirdCosNum = 0;

    void NameSetting() { NOT_BUILT(); }
    void MenuSetting(int page) { NOT_BUILT(); }
    void Btn_exit() { NOT_BUILT(); }
};
