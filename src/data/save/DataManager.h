#pragma once

#include <map>
#include <optional>
#include <set>
#include <string>

#include "data/records/AlbaData.h"
#include "data/records/AlbumData.h"
#include "data/records/BrideData.h"
#include "data/records/CharacterData.h"
#include "data/records/ClubData.h"
#include "data/records/FurnitureData.h"
#include "data/records/GoodsData.h"
#include "data/records/GradeData.h"
#include "data/records/HamData.h"
#include "data/records/NPCInfoData.h"
#include "data/records/PlayTimeData.h"
#include "data/records/QuestData.h"
#include "data/records/RecipeData.h"
#include "data/records/SettingData.h"
#include "data/records/SkillData.h"
#include "data/records/StatData.h"
#include "data/records/TutorialData.h"
#include "data/save/Dictionary.h"
#include "data/save/SaveFile.h"
#include "engine/base/Workers.h"

// The saved game. Features change the records in place, mark their files with save() or change(), and at the end of the
// tick all marked files are written, all or none.
class DataManager {
   public:
    // Made at first use, with the key of this device. The records hold their defaults until they are loaded.
    static DataManager& Instance();

    // Writes what is marked and forgets the rest: the next Instance() begins like a new start of the game.
    static void close();

    CharacterData Characterdata;
    ::StatData StatData;
    TutorialData Tutodata;
    PlayTimeData PlayTimedata;
    AlbaData Albadata;
    AlbumData Albumdata;
    NPCInfoData NPCInfodata;
    RecipeData Recipedata;
    SettingData Settingdata;
    SkillData Skilldata;
    GoodsData Goodsdata;
    QuestData Questdata;
    ::GradeData GradeData;
    FurnitureData FurData;
    ::HamData HamData;
    ::BrideData BrideData;
    ::ClubData ClubData;

    // Writes all marked files, at the end of every tick. The disk works in the background; what is marked meanwhile
    // waits for the next call.
    void writeMarked();

    // Waits until all marked files are on disk: when the game is paused or ends. False when the disk refuses.
    bool finishWriting();

    // The JSON that is on disk, from the backup when the file itself does not open
    std::optional<std::string> storedJson(const SaveFile& file);

    // For the online features

    // The key of all files, and the one that they have until the player signs in
    const std::string& userUuid() const { return userUuid_; }
    const std::string userUuidBackup;

    // Whether the file on disk opens with just this key
    bool opens(const SaveFile& file, const std::string& key);

    // Gives all files on disk a new key. False when they keep the old one.
    bool adoptKey(const std::string& key);

    // Replaces all files on disk by these JSON texts, by cloud key; what is missing there begins anew. The game in
    // memory is out of date then: nothing is saved any more until it quits.
    bool restore(const std::map<std::string, std::string>& cloudCopy, const std::string& key);

    // Nothing is saved any more until the game quits.
    void refuseSaves();

    // For both kinds of files. A file is read once: from then on memory is as new or newer. False when nothing opens.
    bool load(const SaveFile& file);
    void mark(const SaveFile& file) { marked_.insert(&file); }
    bool keeps(const SaveFile& file) const { return loaded_.contains(&file) && !refusing_; }  // in step with the disk

   private:
    DataManager();

    void startWriting();
    void endWriting(const std::string& refusal);
    bool replaceAll(const SaveTexts& texts, const std::string& key);

    std::string userUuid_;
    std::set<const SaveFile*> loaded_;
    std::set<const SaveFile*> marked_;
    std::set<const SaveFile*> beingWritten_;
    int ticksToNextTry_ = 0;
    bool refusing_ = false;
    Workers disk_;
};

inline DataManager& saved() { return DataManager::Instance(); }

template <class Held, class... Record>
concept OneOf = (std::same_as<Held, Record> || ...);

// What has a file of its own: a record, or a whole dictionary such as ItemList::ItemDataDic
template <class Held>
concept HasFile =
    OneOf<Held, CharacterData, StatData, TutorialData, PlayTimeData, AlbaData, AlbumData, NPCInfoData, RecipeData,
          SettingData, SkillData, GoodsData, QuestData, GradeData, FurnitureData, HamData, BrideData, ClubData> ||
    requires(const Held& held) { []<class Key, class Value>(const Dictionary<Key, Value>&) {}(held); };

// Marks its file, which is written at the end of the tick. Costs nothing: call it after every change.
template <HasFile Held>
void save(const Held&) {
    saved().mark(saveFileOf(typeid(Held)));
}

// For a change that is saved: change(saved().FurData).HouseLV = 3;
template <HasFile Held>
Held& change(Held& held) {
    save(held);
    return held;
}
