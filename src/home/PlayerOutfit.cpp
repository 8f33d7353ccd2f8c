#include "home/PlayerOutfit.h"

#include "data/records/MyHairData.h"
#include "data/texts/TextSetting.h"
#include "figures/WornLook.h"
#include "home/Costumes.h"
#include "hub/ControllCenter.h"
#include "ui/portraits/HEAD.h"
#include "world/player/isPlayerState.h"

namespace {

// Under which number the player has the hair of this colour: each that was drawn has its own, also where it is a colour
// of another.
int hairInColour(int worn) {
    for (const auto& [hair, piece] : MyHairList::MyHairDataDic)
        if (piece.Color == worn || hair == worn) return hair;
    return PlayerOutfit::HairOriginNumer(worn);
}

}  // namespace

void PlayerOutfit::PlayerCostumeSetting() {
    const Look worn = wornLook();
    hub().Player_isMe->wear(worn);
    hub().UI_Bot_iconObj[BottomButton::Info]->find("MyHead")->get<HEAD>().MyHead();
    isHungryPlus = costumes(CostumeKind::Hair).rank(hairInColour(worn.hair));
    isFunPlus = costumes(CostumeKind::Clothes).rank(worn.clothes);
    isCleanPlus = costumes(CostumeKind::Accessory).rank(worn.accessory);
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
