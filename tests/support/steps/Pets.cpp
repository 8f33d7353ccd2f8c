// pet Rex 7 3 [female]    the player owns a pet of that species with so many stars; its name is its code, too
// meet pet_Tux            follows a stray by taps until it stops for the player
#include "Player.h"
#include "Step.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "pets/NewPet.h"
#include "world/player/isPlayerState.h"

namespace {

void own(Player&, const Words& words) {
    PetData pet = adoptPet(whole(words[1]), whole(words[2]));
    PetList::PetDataDic.erase(pet.Code);
    pet.Code = pet.Name = words[0];
    pet.Gender = words.size() > 3;
    change(PetList::PetDataDic)[words[0]] = pet;
}

void meet(Player& player, const Words& words) {
    for (int tries = 0; tries < 10; ++tries) {
        Step::take(player, {"walk", words[0]});
        if (const auto& met = hub().Player_isMe->ColObj; met && met->name == words[0]) return;
    }
    fail(words[0] + " keeps running away");
}

const Step steps[]{{"pet", 3, own}, {"meet", 1, meet}};

}  // namespace
