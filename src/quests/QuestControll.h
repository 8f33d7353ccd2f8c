#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The quest window.
class QuestControll : public Component {
   public:
    void Btn_Menu(int tab) { NOT_BUILT(); }
    void Exit() { NOT_BUILT(); }
    void NewGetCosFirstSetting() { NOT_BUILT(); }
    void ReviewObjSetting() { NOT_BUILT(); }
};
