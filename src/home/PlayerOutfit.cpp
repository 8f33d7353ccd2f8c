#include "home/PlayerOutfit.h"

#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"

void PlayerOutfit::PlayerCostumeSetting() {
    const auto& me = saved().Characterdata;
    hub().Player_isMe->wear({me.Cos_isMyHair, me.Cos_isMyCostume, me.Cos_isMyAcc});

    const auto rank = [](auto& owned, int id) {
        const auto* piece = owned.find(id);
        return piece ? piece->Rank : 0;
    };
    isHungryPlus = rank(MyHairList::MyHairDataDic, HairOriginNumer(me.Cos_isMyHair));
    isFunPlus = rank(MyCostumeList::MyCostumeDataDic, me.Cos_isMyCostume);
    isCleanPlus = rank(MyAccList::MyAccDataDic, me.Cos_isMyAcc);
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
