#include "home/PlayerOutfit.h"

#include "data/DataManager.h"
#include "data/TextSetting.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "hub/ControllCenter.h"
#include "world/isPlayerState.h"

void PlayerOutfit::PlayerCostumeSetting() {
    const auto& saved = DataManager::Instance().Characterdata;
    hub().Player_isMe->wear({saved.Cos_isMyHair, saved.Cos_isMyCostume, saved.Cos_isMyAcc});

    const auto rank = [](auto& owned, int id) {
        const auto* piece = owned.find(id);
        return piece ? piece->Rank : 0;
    };
    isHungryPlus = rank(MyHairList::MyHairDataDic, HairOriginNumer(saved.Cos_isMyHair));
    isFunPlus = rank(MyCostumeList::MyCostumeDataDic, saved.Cos_isMyCostume);
    isCleanPlus = rank(MyAccList::MyAccDataDic, saved.Cos_isMyAcc);
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
