#pragma once

#include "engine/scene/Object.h"

class CarMove;
class EmtyNPC;
class PetDummy;
class Sprite;

// Main Street: nine shops, whoever is about, the traffic and this week's litter.
class Road10000 : public Component {
   public:
    Ref<Object> Inside_CVS, Inside_Gym, Inside_studycafe, Inside_Jewely, Inside_Acade, Inside_petcenter,
        Inside_fastfood, Inside_cafe;
    Ref<EmtyNPC> NPC_no_CSV, NPC_no_Petcenter;
    std::vector<Ref<EmtyNPC>> NPC_nomal, NPC_Acadenomal;

    void MeToolSetting(Sprite& picture);  // the best thing that the player has to study with
    Ref<Sprite> Img_book, Img_drink;      // where it lies, and what stands beside it

    void bind(Binder& b) override;
    void created() override;
    void shown() override;

   private:
    void closeRooms();
    void PetCenter_PetSetting();
    void SpawnTrash();
    Routine startCars();

    Ref<Object> BorderLine_lo;
    Ref<PetDummy> pet_Tux, pet_petcenter;
    std::vector<Ref<CarMove>> group1Cars, group2Cars, group3Cars;
};
