#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The menu of subjects.
class UniversityControll : public Component {
   public:
    void UniMenuSetting(int subject) { NOT_BUILT(); }
    void GetPotionBuff() { NOT_BUILT(); }  // after a potion was drunk from the menu
};
