#include "home/PlayerOutfit.h"

#include "data/texts/TextSetting.h"
#include "figures/WornLook.h"
#include "home/Costumes.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

void PlayerOutfit::PlayerCostumeSetting() {
    const Look worn = wornLook();
    hub().Player_isMe->wear(worn);
    isHungryPlus = costumes(CostumeKind::Hair).rank(HairOriginNumer(worn.hair));
    isFunPlus = costumes(CostumeKind::Clothes).rank(worn.clothes);
    isCleanPlus = costumes(CostumeKind::Accessory).rank(worn.accessory);
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
