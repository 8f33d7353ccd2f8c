/*
 * Carries out one developer action that is picked by its exact name. runTestCode looks the name up
 * in a table of functions; the helpers above it mostly change the save through change(...), and
 * some then call the hub so that the screen follows. Others open a counter or send scores to the
 * ranking boards.
 */
#include "online/codes/TestCode.h"

#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "economy/MoneyControll.h"
#include "economy/counters/CounterKind.h"
#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "engine/platform/WallClock.h"
#include "home/Costumes.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/hud/NeedBars.h"
#include "life/Calendar.h"
#include "online/ranking/RankingManager.h"
#include "online/ranking/RunScores.h"
#include "pets/NewPet.h"

namespace {

void ShowRatingPopup() { logInfo("별점 팝업은 iOS 기기에서만 작동합니다."); }

// Both counters move by the same 39 weeks, so the difference between them stays as it was. The
// save is changed before the hub is called, so whatever those calls read there is already new.
void skipWeeks() {
    constexpr int weeks = 39;
    CharacterData& me = change(saved().Characterdata);
    me.isDay += weeks;
    me.isDayTotal += weeks;
    hub().calendar->isWeekSetting();
    hub().needs->EnergySetting();
}

void emptyNeeds() {
    StatData& needs = change(saved().StatData);
    needs.isEnergy = needs.St_isHungry = needs.St_isFun = needs.St_isClean = 0;
    hub().needs->isStateBarSetting();
    hub().needs->EnergySetting();
}

// Adds just those of the looks 0 to 15 that are missing, so a second run leaves no duplicates.
void firstBirdLooks() {
    auto& looks = change(saved().Characterdata).Cos_GetBird;
    for (int look = 0; look < 16; ++look)
        if (!contains(looks, look)) looks.push_back(look);
}

// A piece that wasn't owned gets its first rank.
void raiseRank(const Costumes& pieces, int uid) { pieces.setRank(uid, pieces.rank(uid) + 1); }

// Does nothing once mostOwned pieces are owned. The draw doesn't skip owned pieces, so it can
// raise the rank of one instead of adding a new one. A lowest of 1 keeps piece 0 out of the draw.
void raiseAny(CostumeKind kind, int lowest, int mostOwned) {
    const Costumes& pieces = costumes(kind);
    if (std::ssize(pieces.owned()) < mostOwned) raiseRank(pieces, dice().between(lowest, pieces.count));
}

// Owned pieces aren't skipped: each run lifts the whole of the three kinds by one more rank.
void wholeWardrobe() {
    for (const CostumeKind kind : {CostumeKind::Hair, CostumeKind::Clothes, CostumeKind::Accessory})
        for (int uid = 0; uid < costumes(kind).count; ++uid) raiseRank(costumes(kind), uid);
}

void ninePets() {
    for (int row = 32; row <= 40; ++row) adoptPet(row, 4).Love = 1000;
}

// 0 gives head and body 17 with leg 7, and 1 gives 18 with 8. With another number these three keep
// the defaults of PetData.
void rareCat(int which) {
    if (petRoom() <= 0) return;
    const std::string code = GenerateUniquePetCode();
    PetData& cat = change(PetList::PetDataDic)[code];
    // This replaces the whole record, so what is set one by one has to come after it. The code is
    // both the key and a member, and the two must agree.
    cat = {.Kind = "Cat", .Name = GeneratePassword(10), .Code = code, .Num = 8, .Gender = 1};
    if (which == 0 || which == 1) {
        cat.Head = cat.Body = 17 + which;
        cat.Leg = 7 + which;
    }
    cat.Wing = dice().between(1, 5);
    cat.Love = dice().between(100, 500);
    cat.Rank = dice().between(1, 6);
}

void openBreeding() { openCounter(CounterKind::Breeding); }

// With the creature of which the player has most
void postScores() {
    // -1 means none found yet, and testing it first keeps itemCount from being asked about it.
    // Only a larger count replaces the best, so with counts 3, 5, 5 the second one stays. A player
    // without creatures posts -1.
    int best = -1;
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (contains(CreatureList, uid) && (best < 0 || item.Num > itemCount(best))) best = uid;
    postRunScores(0, best);
}

// The score is the current time, so a later post beats an earlier one and passes the comparison in
// writeIfGoodEnough. The -1 says that no creature goes with it.
void postMadeUpPet() {
    const RankingPetVisualData pet{dice().below(100), dice().below(100), dice().below(100), dice().below(10),
                                   dice().below(10)};
    hub().ranking->SubmitScore({Board::Pets, std::chrono::system_clock::to_time_t(wallClock().now()), -1, pet});
    hub().ranking->ClearRankingCache();
}

}  // namespace

// The table is built anew on each call because one of its entries captures the number. Building it
// runs none of the actions.
bool runTestCode(const std::string& name, int number) {
    const std::map<std::string, std::function<void()>> codes{
        {"Testcode_Potion", [] { give({Reward::item(Item::PayPotion), Reward::item(Item::SpeedPotion)}); }},
        {"TestCode_Star", ShowRatingPopup},
        {"TestCode_Update", skipWeeks},
        {"TestCode_Fullstats", emptyNeeds},
        {"TestCode_birdCos", firstBirdLooks},
        {"TestCode_MessageReset", [] { change(MessageList::MessageDataDic).clear(); }},
        {"TestCode_Allcostume", wholeWardrobe},
        {"TestCode3_GetpetcostumeData", [] { raiseAny(CostumeKind::PetAccessory, 0, PetCostumeMax); }},
        {"TestCode4_GetMyAccData", [] { raiseAny(CostumeKind::Accessory, 0, AccCountMax); }},
        {"TestCode5_GetMyCosData", [] { raiseAny(CostumeKind::Clothes, 1, MyCostumeMax); }},
        {"TestCode6_GetMyHairData", [] { raiseAny(CostumeKind::Hair, 1, MyHairMax); }},
        {"TestCode_Money", [] { hub().MoneyCont->GetMoney(-1000); }},
        {"TestCode3_Getpet", ninePets},
        {"TestCode3_GetRarepet", [number] { rareCat(number); }},
        {"btn_test11111", [] { hub().UI_Bot_All->toIndex(2); }},
        {"Btn_testBride", openBreeding},
        {"Testcode_RankingUpload", postScores},
        {"Testcode_FakePetRankingUpload", postMadeUpPet},
    };
    const auto code = codes.find(name);
    if (code != codes.end()) code->second();
    // True means that the name was found, not that something changed: rareCat without room for a
    // pet still ends here with true.
    return code != codes.end();
}
