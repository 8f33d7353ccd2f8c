#pragma once

#include <map>

#include "engine/scene/Object.h"

// Who is in the park today: the player's pets, a pet that was bred, and three of the pet contest's best with their
// owners, once the player has seen that board.
class Park_10002 : public Component {
   public:
    void PetSetting();  // the child that was bred waits here until it is fetched

    void bind(Binder& b) override;
    void shown() override;

   private:
    void PlayerPetSetting();
    void letStroll(const std::string& pet);
    void RankingPetSetting();

    Ref<class PetDummy> _pet;
    std::vector<Ref<PetDummy>> rankingPets;
    std::vector<Ref<class EmtyNPC>> NPC_Ranker;
    std::map<std::string, Ref<Object>> _petInstances;  // by the pets' codes; they keep their places between visits
};
