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
#include "engine/platform/KeyValues.h"

namespace {

// False when the file is new or begins anew
bool loadWithinRanges(const SaveFile& file) {
    const bool found = saved().load(file);
    const std::string stored = file.json();
    file.take(withinRanges(file, stored));
    if (!found || file.json() != stored) saved().mark(file);
    return found;
}

// The prologue takes all that was won, so it comes only in the first turn of the first run, whatever its own file says.
// That turn may last for days: when that file is lost, the first bed tells that the player lives there already.
void keepPrologueBehind(bool calendarIsLost, bool storyIsLost) {
    const CharacterData& player = saved().Characterdata;
    const bool livesThere = storyIsLost && saved().FurData.Fur_isBed > 0;
    if (player.isDay <= firstTurn && player.Me_Reg == 0 && !calendarIsLost && !livesThere) return;
    TutorialData& told = change(saved().Tutodata);
    told.StartDone = told.FirstDone = true;
}

// The device holds the language, and the saved game a copy: whichever is left tells the other.
void agreeOnLanguage(bool copyIsLost) {
    std::string& copy = saved().Settingdata.Lang;
    if (copyIsLost) copy = TextSetting::Lang;
    if (keyValues().has("Lang") || copy == TextSetting::Lang) return;
    keyValues().set("Lang", copy);
    TextSetting::TextFirstSetting();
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
    const bool newPlayer = fresh.size() == saveFiles().size();
    const auto isLost = [&](const std::type_info& record) { return !newPlayer && fresh.contains(&saveFileOf(record)); };
    keepPrologueBehind(isLost(typeid(CharacterData)), isLost(typeid(TutorialData)));
    agreeOnLanguage(fresh.contains(&saveFileOf(typeid(SettingData))));
    giveFirstThings();
    AlbaDataSetting();
    RemoveDuplicateAlpacaQuestUIDs();
}
