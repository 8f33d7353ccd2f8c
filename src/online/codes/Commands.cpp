/*
 * Runs small actions by a typed word, straight on the saved game, the money, the stored keys or
 * the cloud. redeemCode() gets here only when a code holds none of the coupon markers, so a new
 * word must not contain “TST”, “MCST” or “ECST”. Some actions only tell something, while recovery
 * and logout go through CloudManager::run() and are refused while another job is running.
 */
#include "online/codes/Commands.h"

#include "data/records/ItemData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/records/PetCostumeData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/tables/Year.h"
#include "economy/MoneyControll.h"
#include "economy/rewards/Draws.h"
#include "engine/platform/KeyValues.h"
#include "engine/text/TextLayout.h"
#include "home/GridControll.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "online/account/CloudManager.h"
#include "online/account/Recovery.h"
#include "online/codes/EventCoupons.h"

namespace {

void skipToTheEnd() {
    // Set before the calendar is called, so that isWeekSetting() already runs with the last turn
    // in place.
    change(saved().Characterdata).isDay = lastTurn;
    hub().calendar->isWeekSetting();
}

// Sets each kind, up to and including LivingRoomRug, to the cap for the given house. The ranks are
// assigned one by one, and the furniture data is saved once after the loop.
void SetFurnitureByIndex(int house) {
    for (int kind = 0; kind <= Furniture::LivingRoomRug; ++kind) furnitureRank(kind) = furnitureCap(kind, house);
    save(saved().FurData);
}

// Music is only ever muted: its source stays on.
void tellAudio() {
    // fmt would print a bool as “true” or “false”, in small letters.
    const auto flag = [](bool on) { return on ? "True" : "False"; };
    const SettingData& settings = saved().Settingdata;
    tell(fmt::format("NowBGM : {}\nNowEffectSound : {}\nAudioSetting : True", flag(settings.Setting_BGM),
                     flag(settings.Setting_EffectSound)));
}

void tellFoods() {
    std::string foods;
    // Each number brings its own comma, so 3 and 7 read “3, 7, ”. Without any food the text is
    // empty.
    for (const int food : saved().Characterdata.FoodInfo) foods += std::to_string(food) + ", ";
    tell(foods);
}

void tellCollections() {
    tell(fmt::format("HAIR : {}\nCOSTUME : {}\nACC : {}\nPET : {}\nPETACC : {}\nFOOD : {}\nITEM : {}",
                     MyHairList::MyHairDataDic.size(), MyCostumeList::MyCostumeDataDic.size(),
                     MyAccList::MyAccDataDic.size(), PetList::PetDataDic.size(),
                     PetCostumeList::PetCostumeDataDic.size(), saved().Characterdata.FoodInfo.size(),
                     ItemList::ItemDataDic.size()));
}

void tellAccountIds() {
    tell(fmt::format("GOOGLE : {}\nAPPLE : {}\nCLOUD : {}", asName(googleAccount.id()), asName(appleAccount.id()),
                     cloudUserId()));
}

void giveAlpacas() {
    // The draw is passed as a function, not as a finished reward, which lets several() draw anew
    // for each alpaca.
    give(several(12, [] { return Reward::item(GetRandomAlpaca_Promo()); }));
}

void givePotions() { give(itemsOf({28, 29, 34, 35, 36, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49}, 10)); }

}  // namespace

// The result says whether the word is known, not whether its action worked: “pintol” gives true
// even when a running job turns it away. Words must match exactly, capitals included.
bool runCommand(const std::string& word) {
    // Built once, at the first call. The entries are plain function pointers, so a lambda here
    // can't capture anything and has to fetch its state through hub() or saved() when it runs.
    static const std::map<std::string, void (*)()> commands{
        {"wok437", skipToTheEnd},
        {"zqlarft", [] { hub().MoneyCont->GetMoney2(100'000'000); }},
        {"pintol", [] { hub().cloud->run(HandleResaveCommand_Upload()); }},
        {"gumbex", [] { hub().cloud->run(HandleResaveCommand_Download()); }},
        {"lodwinq", [] { SetFurnitureByIndex(saved().FurData.HouseLV); }},
        {"tavrek", [] { hub().cloud->GoogleLogout(); }},
        {"plimb", tellAudio},
        {"mogVaszurk", [] { tell("OK"); }},
        {"zelkamob", tellFoods},
        {"BixDrona", tellCollections},
        {"kwepho", tellAccountIds},
        {"rundmilo", [] { keyValues().set(showDeletionKey, 1); }},
        {"sprangwilt", [] { change(saved().Characterdata).FoodInfo.clear(); }},
        {"vormplast742", [] { give(ticketsAnd(100, {Reward::gems(10000)})); }},
        {"orbeteeeee", giveAlpacas},
        {"embrusetkk", givePotions},
    };
    const auto command = commands.find(word);
    if (command != commands.end()) command->second();
    return command != commands.end();
}
