#include "hub/start/NewGame.h"

#include "data/records/MessageData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "home/Costumes.h"
#include "home/PlayerOutfit.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "phone/messages/Messages.h"

namespace {

void dressAnew(CharacterData& player) {
    player.Cos_isMyHair = costumes(CostumeKind::Hair).underneath();
    player.Cos_isMyCostume = player.Cos_isMyAcc = 0;
    hub().outfit->PlayerCostumeSetting();
}

}  // namespace

void NewGameSetting() {
    StatData& needs = change(saved().StatData);
    needs.St_isHungry = needs.St_isFun = needs.St_isClean = 30;
    needs.isEnergy = hub().needs->isEnergyMAX;
    GoodsData& goods = change(saved().Goodsdata);
    goods.Me_isMoney = 1'000'000;
    goods.Me_isGem = goods.Me_isStar = goods.Ticket_Cos = 0;
    setBasicFurniture(0);
    change(saved().Characterdata).FoodInfo.clear();
    change(saved().Recipedata).Get.at(0) = 2;
    dressAnew(saved().Characterdata);
    CostumeDelete();
    change(MessageList::MessageDataDic).clear();
    hub().messages->MessageCount();
}

void fillNeeds() {
    StatData& needs = change(saved().StatData);
    needs.St_isHungry = hub().needs->isHungryMAX;
    needs.St_isFun = hub().needs->isFunMAX;
    needs.St_isClean = hub().needs->isCleanMAX;
    needs.isEnergy = hub().needs->isEnergyMAX;
    hub().needs->isStateBarSetting();
}

void setBasicFurniture(int rank) {
    for (const int kind : basicFurniture) furnitureRank(kind) = rank;
    save(saved().FurData);
}

void CostumeDelete() {
    const auto keep = [](auto& pieces, int first) {
        std::vector<int> others;
        for (auto& [id, piece] : pieces)
            if (id >= first) others.push_back(id);
        for (int id : others) pieces.erase(id);
        save(pieces);
    };
    keep(MyHairList::MyHairDataDic, firstHairs);
    keep(MyCostumeList::MyCostumeDataDic, 1);
    keep(MyAccList::MyAccDataDic, 0);
}
