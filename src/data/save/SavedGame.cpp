#include "data/save/SavedGame.h"

#include "data/records/ItemData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/tables/AlpacaQuest.h"
#include "data/tables/Collections.h"
#include "data/texts/TextSetting.h"

namespace {

template <class List>
void grow(List& list, std::size_t length) {
    if (list.size() < length) list.resize(length);
}

// Of jobs that were added since, nobody has worked a shift yet.
void AlbaDataSetting() {
    AlbaData& jobs = saved().Albadata;
    const auto& table = TextSetting::AlbaInfo;
    grow(jobs.EXP, table.size());
    jobs.LV.resize(std::max(jobs.LV.size(), table.size()), 1);
    jobs.RegEx.resize(table.size());
    jobs.Wage.clear();
    for (std::size_t job = 0; job < table.size(); ++job)
        jobs.Wage.push_back(table[job].Price + (jobs.LV[job] >= 2 ? jobs.LV[job] * 1000 : 0));
    save(saved().Albadata);
}

// New people wear what they brought along.
void NPCDataSetting() {
    RemoveDuplicateAlpacaQuestUIDs();
    NPCInfoData& people = saved().NPCInfodata;
    const auto& table = TextSetting::NPCNameInfo;
    if (people.TodayGift.size() >= table.size() && people.NPCLove.size() >= table.size()) return;
    for (std::size_t person = people.TodayGift.size(); person < table.size(); ++person) {
        people.Name.emplace_back();
        people.Hair.push_back(table[person].Hair);
        people.Cos.push_back(table[person].Cos);
        people.Acc.push_back(table[person].Acc);
    }
    for (auto* list : {&people.TodayGift, &people.TodayInvite, &people.RegQuest, &people.NPCLove})
        grow(*list, table.size());
    save(saved().NPCInfodata);
}

void RecipeDataSetting() {
    grow(saved().Recipedata.Get, TextSetting::FoodInfo.size());
    grow(saved().Recipedata.Get_fish, FishCountMax);
}

// There was one quest fewer for endings once.
void EndingQuestSetting() {
    auto& quests = saved().Questdata.EndingQ;
    if (quests.size() != 7) return;
    quests.push_back(false);
    save(saved().Questdata);
}

// No piece has a rank below 0, as some once had.
template <class Pieces>
void WardrobeSetting(Pieces& pieces) {
    for (auto& [id, piece] : pieces)
        if (piece.Rank < 0) piece.Rank = 1;
    save(pieces);
}

void giveFirstThings() {
    constexpr int phone = 2;
    if (MyCostumeList::MyCostumeDataDic.empty()) MyCostumeList::MyCostumeDataDic[0].Rank = 1;
    if (MyHairList::MyHairDataDic.empty()) MyHairList::MyHairDataDic[0].Rank = 1;
    if (!ItemList::ItemDataDic.empty()) return;
    ItemList::ItemDataDic[phone].Num = 1;
    save(ItemList::ItemDataDic);
}

}  // namespace

void loadSavedGame() {
    for (const SaveFile& file : saveFiles()) {
        if (saved().load(file)) continue;
        if (file.kind == SaveFile::Dictionary) file.take("{}");
        saved().mark(file);
    }
    giveFirstThings();
    WardrobeSetting(MyCostumeList::MyCostumeDataDic);
    WardrobeSetting(MyHairList::MyHairDataDic);
    WardrobeSetting(MyAccList::MyAccDataDic);
    AlbaDataSetting();
    NPCDataSetting();
    RecipeDataSetting();
    EndingQuestSetting();
}
