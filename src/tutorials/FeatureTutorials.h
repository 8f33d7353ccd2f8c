#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The guided scenes that show a feature when it is first met.
class FeatureTutorials : public Component {
   public:
    bool resume();  // the scene that the end of the game interrupted, if there was one
    void remind();  // of what comes next

    Routine Cor_TutoRoomSetting(int step) {
        NOT_BUILT();
        co_return;
    }
    void TutoMoveHouse() { NOT_BUILT(); }
    void TutoPetSet() { NOT_BUILT(); }
    void PetSetComplete() { NOT_BUILT(); }
    void Cor_PetCosWear(int step) { NOT_BUILT(); }
    void PetCosFinish() { NOT_BUILT(); }
    void Tuto_Univ() { NOT_BUILT(); }
};
