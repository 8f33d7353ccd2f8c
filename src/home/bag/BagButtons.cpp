#include "home/bag/BagButtons.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "home/HomePets.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

namespace {

using enum BagButton;

// What the player had from the start stays. Other hairs can be dyed in the colour of the first one, and may go.
BagButtons forCostume(CostumeKind kind, const BagEntry& piece) {
    const int underneath = costumes(kind).underneath();
    if (costumes(kind).isWorn(piece.key)) {
        if (piece.uid != underneath || kind == CostumeKind::Accessory) return {TakeOff};
        if (piece.key == underneath) return {};
    }
    if (piece.key == underneath) return {Ok, Enhance, ResetRank};
    if (costumes(kind).isInUse(piece.key)) return {Ok, HairColour, Enhance, ResetRank};
    if (kind == CostumeKind::Hair) return {Ok, HairColour, Enhance, Discard, ResetRank};
    return {Ok, Enhance, Discard, ResetRank};
}

BagButtons forPetAccessory(int uid, const PetData* dressed) {
    if (dressed && dressed->Acc == uid) return {TakeOff, AllOff};
    if (costumes(CostumeKind::PetAccessory).isWorn(uid)) return {Ok, Discard};
    return {Ok, Enhance, Discard, ResetRank};
}

BagButtons forPet(const std::string& pet) {
    if (HomePets::inUse(pet)) return {NameOrInfo, Presets};
    return {LetGo, Enhance, NameOrInfo, Presets};
}

BagButtons forItem(int uid) {
    const CharacterData& player = saved().Characterdata;
    if (contains(CreatureList, uid))
        return contains(player.CreatureList, uid) ? BagButtons{TakeOff} : BagButtons{Discard, Place};
    if (uid == Item::SurpriseBox) return {Discard, NameOrInfo, OpenBox};
    if (contains(LivestackList, uid)) return {NameOrInfo};
    if (contains(Potion_num, uid)) return {Eat, Discard};
    if (contains(Attack_num, uid)) return {hub().Player_isMe->MyMode == isPlayerState::Sword ? TakeOff : Ok};
    if (contains(Useitem_num, uid) || uid == Item::Smartphone) return {};
    if (uid == player.NowDeskItem || uid == player.NowTVItem) return {Discard, PutAway};
    if (contains(TVItme_num, uid) || contains(ToolItme_num, uid)) return {Discard, PutUp};
    return {Discard};
}

}  // namespace

BagButtons bagButtons(BagTab tab, const BagEntry& entry, const PetData* dressed) {
    if (tab == BagTab::PetAccessories) return forPetAccessory(entry.uid, dressed);
    if (const auto kind = costumeKindOf(tab)) return forCostume(*kind, entry);
    if (tab == BagTab::Pets) return forPet(entry.pet);
    if (tab == BagTab::Food) return {Eat, Discard};
    if (tab == BagTab::Fish) return {Discard};
    return forItem(entry.uid);
}
