// pet Rex 7 3 [female]    the player owns a pet of that species with so many stars; its name is its code, too
// meet pet_Tux            follows a stray by taps until it stops for the player
// jump on                 taps the next row of the river until a tube has sunk
#include "Player.h"
#include "Step.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "pets/NewPet.h"
#include "pets/contest/PanelMiniGame.h"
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

void jumpOn(Player& player, const Words&) {
    Object& river = *hub().Mini_->object().find("MiniGameObj");
    for (int jumps = 0; !river.find("ButtonTrs")->shown(); ++jumps) {
        Step::take(player, {"tap", jumps % 3 == 0 ? "NextRow/Tube0" : "NextRow/Tube1"});
        player.run(0.9);
    }
}

const Step steps[]{{"pet", 3, own}, {"meet", 1, meet}, {"jump on", 0, jumpOn}};

}  // namespace
