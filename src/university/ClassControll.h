#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A lecture and what follows it.
class ClassControll : public Component {
   public:
    void Btn_GoClass2() { NOT_BUILT(); }
    Routine ClassCor() {
        NOT_BUILT();
        co_return;
    }
    Routine ClassFinish() {
        NOT_BUILT();
        co_return;
    }
    Routine ClassFinish1_1() {
        NOT_BUILT();
        co_return;
    }
    Routine NPCAnimSetting2(int step) {  // the story of a subject, after a lecture
        NOT_BUILT();
        co_return;
    }
    void MessageTutoSetting2go() { NOT_BUILT(); }

    int Class_Star = 0;  // what the classmates gave in this lecture
    void ClasstarSetting() { NOT_BUILT(); }
};
