#include "home/bag/BagDeeds.h"

#include "creatures/CretureMotion.h"
#include "data/records/FishData.h"
#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/counters/CreatureOdds.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "home/HomePets.h"
#include "home/PlayerOutfit.h"
#include "home/RoomControll.h"
#include "home/RoomGuests.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/hud/NeedBars.h"
#include "pets/OwnPets.h"
#include "pets/PetGroups.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

void dressPets(auto accessoryOf) {
    for (auto& [code, pet] : change(PetList::PetDataDic)) {
        const int accessory = accessoryOf(code, pet.Acc);
        if (std::exchange(pet.Acc, accessory) != accessory) hub().pets->PetCostumeResetting(code);
    }
    hub().needs->EnergySetting();
}

bool isForTV(int gadget) { return contains(TVItme_num, gadget); }
bool isGadget(int item) { return isForTV(item) || contains(ToolItme_num, item); }

void showGadget(int likeThis, int gadget) {
    CharacterData& player = change(saved().Characterdata);
    (isForTV(likeThis) ? player.NowTVItem : player.NowDeskItem) = gadget;
    hub().MM->NowRoom_->DeskitemCheck();
    hub().MM->NowRoom_->TVitemCheck();
}

void discardCostume(CostumeKind kind, const BagEntry& piece) {
    costumes(kind).discard(piece.key);
    if (kind == CostumeKind::PetAccessory) takeOffPetAccessory(piece.uid);
}

}  // namespace

void wearCostume(CostumeKind kind, int uid) {
    change(saved().Characterdata).*costumes(kind).worn = uid;
    hub().outfit->PlayerCostumeSetting();
    hub().needs->isStateBarSetting();
}

void EquipPetAccessory(const std::string& pet, int accessory) {
    dressPets([&](const std::string& code, int worn) {
        return code == pet ? accessory : worn == accessory ? 0 : worn;
    });
}

void takeOffPetAccessory(int accessory) {
    dressPets([accessory](const std::string&, int worn) { return worn == accessory ? 0 : worn; });
}

void takeOffAllPetAccessories() {
    dressPets([](const std::string&, int) { return 0; });
}

Refusal whyNotRelease(const std::string& pet) {
    if (isAtPetCentre(pet)) return T::S(1147);  // “This pet is at the pet centre right now.”
    // “Favourites stay with you.”
    if (const PetData* own = PetList::PetDataDic.find(pet); own && own->SP) return T::S(294);
    if (PetGroups::holds(PetGroup::Home, pet)) return T::S(295);  // “This one is out with you right now.”
    return {};
}

void releasePet(const std::string& pet) {
    partWith(pet);
    hub().needs->EnergySetting();
}

void eatFood(int food) {
    if (!takeFood(food)) return;
    toast(fill(T::S(726), {{"item", foodName(food)}}));  // “Down it goes: {item}!”
    hub().needs->eat(food);
}

void takeInHand(int item) {
    isPlayerState& player = *hub().Player_isMe;
    if (item == Item::Blaster) {
        player.MyMode = isPlayerState::Sword;
        GameManager::GM_->StopCor();
        player.WeaponSetting(item);
        hub().MM->ShootStart();
    } else if (item == Item::Guitar) {
        GameManager::GM_->StopCor();  // which would end the song, so it comes first
        player.MyMode = isPlayerState::Instrument;
        player.UseItemSetting(item);
        player.AnimSetting(Stance::Wields);
    }
}

void openSurpriseBoxes() {
    constexpr int atOnce = 12;
    const int boxes = std::min(itemCount(Item::SurpriseBox), atOnce);
    if (boxes > 0 && takeItem(Item::SurpriseBox, boxes))
        give(several(boxes, [] { return Reward::item(GetRandomAlpaca4()); }));
}

std::string surpriseBoxContents() {
    return withOddsOfEach(BoxRewardIds, format("{0:0.##}", 8.25)) + "\n\n" +
           withOdds(TextSetting::Txt_Item_Lang.at(Item::GoldenAlpaca), "1");
}

Refusal whyNotPlace(int creature) {
    constexpr std::size_t inOneRoom = 4;
    const auto& placed = saved().Characterdata.CreatureList;
    if (placed.size() >= inOneRoom) return T::S(3);                         // “That's the limit!”
    if (contains(saved().ClubData.FarmAlpaca, creature)) return T::S2(26);  // “This creature is busy on the farm.”
    if (contains(placed, creature)) return T::S(6);                         // “It's in use right now.”
    return {};
}

void placeCreature(int creature) {
    change(saved().Characterdata).CreatureList.push_back(creature);
    hub().guests->CreatureCheck();
}

void takeBackCreature(int creature) {
    std::erase(change(saved().Characterdata).CreatureList, creature);
    for (const auto& figure : hub().CretureList)
        if (figure && figure->UID == creature) figure->object().destroy();
    std::erase(hub().CretureList, Ref<CretureMotion>());
}

void putUp(int gadget) {
    constexpr int firstHomeWithTV = 5;
    if (!isGadget(gadget)) return;
    if (isForTV(gadget) && refused(whyHomeTooSmall(firstHomeWithTV))) return;
    showGadget(gadget, gadget);
    toast(format(T::S(468), isForTV(gadget) ? "TV" : T::W(42)));  // “There! It looks great on the {0}.” “Desk”
}

void putAway(int gadget) {
    if (!isGadget(gadget)) return;
    showGadget(gadget, 0);
    toast(T::S(9));  // “Off it goes!”
}

bool handOver(int item, int amount) {
    if (!takeItem(item, amount)) return false;
    const CharacterData& player = saved().Characterdata;
    const bool stands = isGadget(item) && (item == player.NowDeskItem || item == player.NowTVItem);
    if (stands && itemCount(item) < 1) showGadget(item, 0);
    return true;
}

// Those of the creature book are kept for good.
Refusal whyNotDiscard(BagTab tab) {
    if (tab == BagTab::Creatures) return T::S(6);  // “It's in use right now.”
    return {};
}

std::string discardQuestion(BagTab tab, const BagEntry& entry) {
    if (tab == BagTab::Creatures) return T::S(292);  // “Say goodbye for good?”
    const std::string question = T::S2(1304);        // “Throw it away?”
    if (tab == BagTab::Items)
        return soMany(itemCount(entry.uid), TextSetting::Txt_Item_Lang.at(entry.uid)) + "\n" + question;
    if (tab == BagTab::Fish) return soMany(fishCount(entry.uid), T::Fish(entry.uid)) + "\n" + question;
    return question;
}

void discard(BagTab tab, const BagEntry& entry) {
    if (const auto kind = costumeKindOf(tab)) discardCostume(*kind, entry);
    else if (tab == BagTab::Items) std::ignore = handOver(entry.uid, itemCount(entry.uid));
    else if (tab == BagTab::Fish) change(FishList::FishDataDic).erase(entry.uid);
    else if (tab == BagTab::Food) std::ignore = takeFood(entry.uid);
}
