#include "home/PlayerOutfit.h"

#include "data/records/MyHairData.h"
#include "data/texts/TextSetting.h"
#include "figures/WornLook.h"
#include "home/Costumes.h"
#include "hub/ControllCenter.h"
#include "ui/portraits/HEAD.h"
#include "world/player/isPlayerState.h"

namespace {

// Several can look like the worn hair: one that was dyed, and one that was drawn in this colour. The best one counts.
int rankOfHair(int worn) {
    int best = 0;
    for (const auto& [hair, piece] : MyHairList::MyHairDataDic)
        if (piece.Color == worn) best = std::max(best, piece.Rank);
    return best > 0 ? best : costumes(CostumeKind::Hair).rank(PlayerOutfit::HairOriginNumer(worn));
}

}  // namespace

void PlayerOutfit::PlayerCostumeSetting() {
    const Look worn = wornLook();
    hub().Player_isMe->wear(worn);
    hub().UI_Bot_iconObj[BottomButton::Info]->find("MyHead")->get<HEAD>().MyHead();
    isHungryPlus = rankOfHair(worn.hair);
    isFunPlus = costumes(CostumeKind::Clothes).rank(worn.clothes);
    isCleanPlus = costumes(CostumeKind::Accessory).rank(worn.accessory);
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
