#pragma once

#include <vector>

#include "engine/scene/Object.h"
#include "pets/centre/Trips.h"

// The pet centre's page of the service window
class PetCentre : public Component {
   public:
    void PetCenterFirstSetting();

    void bind(Binder& b) override;

   private:
    void ApplyPetCenterSlot(Trip trip);
    void PetCenter_adsSetting();

    std::vector<Ref<Object>> trips;
    Ref<class Box> Btn_AdsPetCenter;
    Ref<class Text> text_Boost;
};

void addPetCentre(class ControllCenter& hub);  // its chooser and its free boost
