#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The list of jobs.
class AlbaControll2 : public Component {
   public:
    // What helps in this job, in this class, or in general
    enum { Job = 1, Class = 2 };
    static inline int Alertbuff_kind = 0;
    void Btn_buffAlert(int kind);

    int wage = 0;  // of the job that is looked at

    void Back_Second() { NOT_BUILT(); }
    void GetPotionBuff() { NOT_BUILT(); }  // after a potion was drunk from the list
};
