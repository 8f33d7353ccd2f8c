#include "phone/messages/Gifts.h"

#include "data/records/ItemData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "home/RoomGuests.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "phone/messages/Messages.h"
#include "quests/FirstSteps.h"

namespace Gifts {
namespace {

struct Wardrobe {
    CostumeKind costumes;
    std::vector<int> NPCInfoData::* worn;
    int NPCNameTableData::* usual;
};

const Wardrobe& wardrobe(int kind) {
    static constexpr std::array<Wardrobe, 3> all{{{CostumeKind::Hair, &NPCInfoData::Hair, &NPCNameTableData::Hair},
                                                  {CostumeKind::Clothes, &NPCInfoData::Cos, &NPCNameTableData::Cos},
                                                  {CostumeKind::Accessory, &NPCInfoData::Acc, &NPCNameTableData::Acc}}};
    return all.at(kind - hair);
}

int& worn(int npc, int kind) { return (change(saved().NPCInfodata).*wardrobe(kind).worn).at(npc); }

std::vector<int> inTheBag(const auto& wanted) {
    std::vector<int> uids;
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (contains(wanted, uid)) uids.push_back(uid);
    return uids;
}

void takeBack(int npc, std::initializer_list<int> kinds) {
    Rewards returned;
    for (const int kind : kinds) {
        const int usual = TextSetting::NPCNameInfo.at(npc).*wardrobe(kind).usual;
        const int piece = std::exchange(worn(npc, kind), usual);
        if (piece != usual) returned.push_back({costumesOf(kind).reward, piece});
    }
    if (!returned.empty()) give(std::move(returned));
}

}  // namespace

const Costumes& costumesOf(int kind) { return costumes(wardrobe(kind).costumes); }

std::vector<int> potions() { return inTheBag(GivePotion_num); }

std::vector<int> rings() { return inTheBag(ring_num); }

std::vector<int> pieces(int kind) {
    std::vector<int> owned = costumesOf(kind).owned();
    if (kind != accessories) std::erase(owned, costumesOf(kind).underneath());
    return owned;
}

Refusal whyNoGift(int npc) {
    constexpr int firstHouse = 2;
    if (npc < Friend::Nora) return T::S(330);                     // “Better not. Let's keep it friendly.”
    if (saved().NPCInfodata.TodayGift.at(npc)) return T::S(516);  // “One gift or ring a week is plenty.”
    return whyHomeTooSmall(firstHouse);
}

Refusal whyNotGive(int kind, int piece) {
    if (costumesOf(kind).isInUse(piece)) return T::S(6);  // “It's in use right now.”
    return {};
}

void givePotion(int npc, int potion) {
    if (!takeItem(potion)) return;
    hub().messages->MakeGiftMessage(npc, items, potion, Messages::Gift::Potion);
    countFirstStep(FirstSteps::Gifts);
}

void givePiece(int npc, int kind, int piece, bool putOn) {
    const int look = costumesOf(kind).shownAs(piece);
    costumesOf(kind).discard(piece);
    if (putOn) {
        takeBack(npc, {kind});
        worn(npc, kind) = look;
        hub().guests->redress(npc);
    }
    hub().messages->MakeGiftMessage(npc, kind, look, Messages::Gift::Costume);
    countFirstStep(FirstSteps::Gifts);
}

void giveRing(int npc, int ring) {
    if (!takeItem(ring)) return;
    hub().messages->MakeGiftMessage(npc, items, ring, Messages::Gift::Ring);
    countFirstStep(FirstSteps::Rings);
}

void resetOutfit(int npc) {
    takeBack(npc, {hair, clothes, accessories});
    hub().guests->redress(npc);
}

}  // namespace Gifts
