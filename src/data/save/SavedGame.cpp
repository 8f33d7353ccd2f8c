#include "data/save/SavedGame.h"

#include "data/records/ItemData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/save/Ranges.h"
#include "data/tables/AlpacaQuest.h"
#include "data/tables/Wages.h"
#include "data/tables/Year.h"
#include "data/texts/TextSetting.h"

namespace {

// False when the file is new or begins anew
bool loadWithinRanges(const SaveFile& file) {
    const bool found = saved().load(file);
    const std::string stored = file.json();
    file.take(withinRanges(file, stored));
    if (!found || file.json() != stored) saved().mark(file);
    return found;
}

// The prologue takes all that was won, so it never comes again because its own file is lost. Where the calendar is
// lost, too, anything that is left speaks for an older player.
void keepPrologueBehind(const std::set<const SaveFile*>& fresh) {
    const auto isFresh = [&](const std::type_info& record) { return fresh.contains(&saveFileOf(record)); };
    if (!isFresh(typeid(TutorialData)) || fresh.size() == saveFiles().size()) return;
    const CharacterData& player = saved().Characterdata;
    if (player.isDay > firstTurn || player.Me_Reg > 0 || isFresh(typeid(CharacterData)))
        saved().Tutodata.StartDone = saved().Tutodata.FirstDone = true;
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
    std::set<const SaveFile*> fresh;
    for (const SaveFile& file : saveFiles())
        if (!loadWithinRanges(file)) fresh.insert(&file);
    keepPrologueBehind(fresh);
    giveFirstThings();
    AlbaDataSetting();
    RemoveDuplicateAlpacaQuestUIDs();
}
