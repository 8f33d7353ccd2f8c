#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The quest window.
class QuestControll : public Component {
   public:
    void Btn_Menu(int tab) { NOT_BUILT(); }
    void Exit() { NOT_BUILT(); }
    void NewGetCosFirstSetting() { NOT_BUILT(); }
};
