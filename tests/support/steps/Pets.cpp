// pet Rex 7 3 [female]    the player owns a pet of that species with so many stars; its name is its code, too
// loved 20                all pets together have so much love
// meet pet_Tux            taps a stray, which waits; the player stops beside it
// jump on                 taps the next row of the river until a tube has sunk
#include "Player.h"
#include "Screen.h"
#include "Step.h"
#include "Walking.h"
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

void beLoved(Player&, const Words& words) {
    int love = 0;
    for (const auto& [key, pet] : PetList::PetDataDic) love += pet.Love;
    if (love < whole(words[0])) fail("they have only " + std::to_string(love));
}

void meet(Player& player, const Words& words) {
    const Object &stray = findShown(words[0]), &me = hub().Player_isMe->object();
    if (const std::string why = tapAfterAWalk(player, stray.worldPosition() + Vec2{0, 0.9f}); !why.empty()) fail(why);
    if (!player.runUntil([&] { return hub().Player_isMe->ColObj.get() == &stray; }, 5)) fail("it keeps running away");
    player.run(0.5);
    if (Cell::at(me.worldPosition()) == Cell::at(stray.worldPosition())) fail("the player stands on it");
}

void jumpOn(Player& player, const Words&) {
    Object& river = *hub().Mini_->object().find("MiniGameObj");
    for (int jumps = 0; !river.find("ButtonTrs")->shown(); ++jumps) {
        Step::take(player, {"tap", jumps % 3 == 0 ? "NextRow/Tube0" : "NextRow/Tube1"});
        player.run(0.9);
    }
}

const Step steps[]{{"pet", 3, own}, {"loved", 1, beLoved}, {"meet", 1, meet}, {"jump on", 0, jumpOn}};

}  // namespace
