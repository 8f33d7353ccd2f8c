#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A classroom, or the hall of exams and clubs.
class Class_L : public Component {
   public:
    bool _Ending = false;  // the graduation takes place here

    void ClassFirstSetting(int kind) { NOT_BUILT(); }
    Routine StartMotion(int kind) {
        NOT_BUILT();
        co_return;
    }
};
