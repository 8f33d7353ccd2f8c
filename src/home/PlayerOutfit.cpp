#include "home/PlayerOutfit.h"

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "home/Costumes.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

void PlayerOutfit::PlayerCostumeSetting() {
    const auto& me = saved().Characterdata;
    hub().Player_isMe->wear({me.Cos_isMyHair, me.Cos_isMyCostume, me.Cos_isMyAcc});

    isHungryPlus = costumes(CostumeKind::Hair).rank(HairOriginNumer(me.Cos_isMyHair));
    isFunPlus = costumes(CostumeKind::Clothes).rank(me.Cos_isMyCostume);
    isCleanPlus = costumes(CostumeKind::Accessory).rank(me.Cos_isMyAcc);
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
