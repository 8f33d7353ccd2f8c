#pragma once

#include <array>
#include <vector>

#include "engine/scene/Object.h"

// The family's farm. One map is laid out in two ways: as the field, with plots and animals, and as the hens' yard.
class Tutorial1 : public Component {
   public:
    // The farm, while the player is there. Whoever changes what it shows tells it:
    //     if (Tutorial1* farm = Tutorial1::here()) farm->Set_Animal();
    static Tutorial1* here();

    void FarmSetting();
    void YardSetting();

    void FarmObjSetting();  // the plots
    void Set_Animal();      // with what they have left
    void Set_Alpaca();
    void FishPondSetting();
    void ChickTreeHomeSetting();

    static bool hasSecondDog();  // Mum writes of it

    Ref<class EggHarvest> eggs;
    Ref<class FieldLesson> lesson;
    std::vector<Ref<class AutoAction>> Obj_Chicken;

    void bind(Binder& b) override;
    void shown() override { FishPondSetting(); }

   private:
    void layOut(bool asField);
    AutoAction& bringAnimal(int uid);
    void Set_AnimalIngredient();

    Ref<Object> _bird, Objchcikhouse, ObjFarm, TrsFarmObj, Borderline0, Borderline1, Dog0, Dog1;
    Ref<class PetDummy> pet_Tux;
    std::vector<Ref<Object>> Obj_ChcikHomeTreeStep;
    std::vector<Ref<class AutoAction_Fish>> Obj_fish;
    std::vector<Ref<AutoAction>> animals;
    std::vector<Ref<Object>> produce;
    std::array<Ref<class CretureMotion>, 2> helpers;
};
