#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The list of jobs.
class AlbaControll2 : public Component {
   public:
    static inline int Alertbuff_kind = 0;

    void Back_Second() { NOT_BUILT(); }
    void Btn_buffAlert(int kind) { NOT_BUILT(); }
};
