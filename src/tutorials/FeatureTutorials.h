#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// How the player gets to know one feature after the other, each when it is first of use.
class FeatureTutorials : public Component {
   public:
    bool resume();  // the scene that the end of the game interrupted, if there was one
    void remind();  // of what comes next

    Routine Cor_TutoRoomSetting(int step) {
        NOT_BUILT();
        co_return;
    }
    void TutoMoveHouse() { NOT_BUILT(); }
    void Tuto_Item() { NOT_BUILT(); }  // the first gadget came by phone
    void TutoPetSet() { NOT_BUILT(); }
    void PetSetComplete() { NOT_BUILT(); }
    void PetCosFinish() { NOT_BUILT(); }

    Routine Cor_MoveHouse(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_PetSet(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_PetSetComplete(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_PetCosWear(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_PetCosFinish(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_FoodRecipe(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_SpecUp(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_Quest(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_Potion(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_Item(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_Weapon(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine Cor_Univ(int step) {
        NOT_BUILT();
        co_return;
    }
    Routine StroyTuto_RegFirst(int step) {
        NOT_BUILT();
        co_return;
    }
    void Tuto_SpecUp2_1() { NOT_BUILT(); }
    void Tuto_getGrade2_1() { NOT_BUILT(); }
    void Tuto_Quest2_1() { NOT_BUILT(); }
    void Tuto_club2() { NOT_BUILT(); }
};
