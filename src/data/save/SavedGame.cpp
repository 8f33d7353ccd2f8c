#include "data/save/SavedGame.h"

#include "data/records/ItemData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/save/Ranges.h"
#include "data/tables/AlpacaQuest.h"
#include "data/tables/Wages.h"
#include "data/texts/TextSetting.h"

namespace {

void loadWithinRanges(const SaveFile& file) {
    const bool found = saved().load(file);
    if (!found && file.kind == SaveFile::Dictionary) file.take("{}");
    const std::string stored = file.json();
    file.take(withinRanges(file, stored));
    if (!found || file.json() != stored) saved().mark(file);
}

void AlbaDataSetting() {
    AlbaData& jobs = change(saved().Albadata);
    const auto& table = TextSetting::AlbaInfo;
    jobs.Wage.clear();
    for (std::size_t job = 0; job < table.size(); ++job) jobs.Wage.push_back(wageAt(table[job].Price, jobs.LV[job]));
}

void giveFirstThings() {
    constexpr int phone = 2;
    if (MyCostumeList::MyCostumeDataDic.empty()) change(MyCostumeList::MyCostumeDataDic)[0].Rank = 1;
    if (MyHairList::MyHairDataDic.empty()) change(MyHairList::MyHairDataDic)[0].Rank = 1;
    if (ItemList::ItemDataDic.empty()) change(ItemList::ItemDataDic)[phone].Num = 1;
}

}  // namespace

void loadSavedGame() {
    for (const SaveFile& file : saveFiles()) loadWithinRanges(file);
    giveFirstThings();
    AlbaDataSetting();
    RemoveDuplicateAlpacaQuestUIDs();
}
