/*
 * A component whose five methods consist of NOT_BUILT() alone; the counts and kinds passed in are
 * not read.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The pet shop.
class PetMall : public Component {
   public:
    void Get_AdsDraw(int count, int kind) { NOT_BUILT(); }
    void GetPetSave(int count, int kind) { NOT_BUILT(); }
    void GetPetSPSave(int count) { NOT_BUILT(); }
    void GetPetSPSave_just(int count) { NOT_BUILT(); }
    void TicketSetting() { NOT_BUILT(); }
};
