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

int PlayerOutfit::isHungryPlus() { return rankOfHair(wornLook().hair); }
int PlayerOutfit::isFunPlus() { return costumes(CostumeKind::Clothes).rank(wornLook().clothes); }
int PlayerOutfit::isCleanPlus() { return costumes(CostumeKind::Accessory).rank(wornLook().accessory); }

void PlayerOutfit::PlayerCostumeSetting() {
    hub().Player_isMe->wear(wornLook());
    hub().UI_Bot_iconObj[BottomButton::Info]->find("MyHead")->get<HEAD>().MyHead();
}

int PlayerOutfit::HairOriginNumer(int id) {
    for (const ColorTableData& hair : TextSetting::ColorInfo)
        if (std::ranges::find(hair.Kind, id) != hair.Kind.end()) return hair.UID;
    return id;
}
