#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The menu of subjects.
class UniversityControll : public Component {
   public:
    void UniMenuSetting(int subject) { NOT_BUILT(); }
};
