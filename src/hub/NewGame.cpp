#include "hub/NewGame.h"

#include "data/DataManager.h"
#include "data/DictionaryJsonUtility.h"
#include "data/records/MessageData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/NeedBars.h"
#include "phone/Messages.h"

namespace {

constexpr int firstHairs = 2;  // a boy's and a girl's

void save(const char* dictionary) { DictionaryJsonUtility::SaveEncryptedJsonData(dictionary); }

// Of the first hairs the player wears the one that came last.
void dressAnew(CharacterData& player) {
    if (player.Cos_isMyHair > 0)
        for (auto& [hair, piece] : MyHairList::MyHairDataDic)
            if (hair < firstHairs) player.Cos_isMyHair = hair;
    player.Cos_isMyCostume = player.Cos_isMyAcc = 0;
    hub().outfit->PlayerCostumeSetting();
}

}  // namespace

void NewGameSetting() {
    auto& data = DataManager::Instance();
    data.StatData.St_isHungry = data.StatData.St_isFun = data.StatData.St_isClean = 30;
    data.StatData.isEnergy = hub().needs->isEnergyMAX;
    data.Goodsdata.Me_isMoney = 1'000'000;
    data.Goodsdata.Me_isGem = data.Goodsdata.Me_isStar = data.Goodsdata.Ticket_Cos = 0;
    data.FurData.Fur_isBasin = data.FurData.Fur_isToilet = data.FurData.Fur_isDesk = data.FurData.Fur_isBed = 0;
    data.Characterdata.FoodInfo.clear();
    data.Recipedata.Get.at(0) = 2;
    dressAnew(data.Characterdata);
    CostumeDelete();
    MessageList::MessageDataDic.clear();
    save("MessageData.json");
    hub().messages->MessageCount();
    for (const char* file :
         {"RecipeData.json", "StatData.json", "CharacterData.json", "GoodsData.json", "FurnitureData.json"})
        data.SaveGameData(file);
}

void CostumeDelete() {
    const auto keep = [](auto& pieces, int first) {
        std::vector<int> others;
        for (auto& [id, piece] : pieces)
            if (id >= first) others.push_back(id);
        for (int id : others) pieces.erase(id);
    };
    keep(MyHairList::MyHairDataDic, firstHairs);
    keep(MyCostumeList::MyCostumeDataDic, 1);
    keep(MyAccList::MyAccDataDic, 0);
    for (const char* file : {"MyHairData.json", "MyCostumeData.json", "MyAccData.json"}) save(file);
}
