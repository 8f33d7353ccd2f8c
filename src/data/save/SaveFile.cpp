/*
 * Describes every file of the saved game in one table, so that other code can load, store, encrypt
 * or check them all alike without knowing their types. The templates record and dictionary make a
 * row from a member of saved() or from a global dictionary, and fill it with plain functions that
 * write, replace or complete that content. Encryption depends on the kind of the file alone. Rows
 * are found by walking saveFiles or by the type they hold.
 */
#include "data/save/SaveFile.h"

#include "data/records/AlpacaData.h"
#include "data/records/CouponData.h"
#include "data/records/FishData.h"
#include "data/records/InstNPCData.h"
#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/records/NpcloveData.h"
#include "data/records/PetCostumeData.h"
#include "data/records/PetData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/save/DictionaryJsonUtility.h"
#include "data/save/EncryptionManager.h"
#include "data/save/JsonReader.h"
#include "data/save/JsonWriter.h"
#include "engine/base/BoundedJson.h"
#include "engine/base/Log.h"

namespace {

template <class Held>
std::string write(const Held& held) {
    std::string text;
    JsonWriter(text).write(held);
    return text;
}

// Reads into a new object and moves it over at the end. When the text cannot be parsed or
// converted and an exception leaves here, held keeps what it had; otherwise nothing of its old
// content remains.
template <class Held>
void read(const std::string& json, Held& held) {
    Held read;
    fromJson(Json::parse(json), read);
    held = std::move(read);
}

// Goes through the same read and write as take and json, but with an object of its own, so the
// running game is not touched.
template <class Held>
std::string complete(const std::string& json) {
    Held held;
    read(json, held);
    return write(held);
}

// The member is a template argument, so the lambdas capture nothing and can become the plain
// function pointers of SaveFile.
template <auto Member>
SaveFile record(const std::string& name) {
    using Held = std::remove_reference_t<decltype(saved().*Member)>;
    // A record goes by the same name in the cloud, only without the ending.
    return {name + ".json",
            name,
            SaveFile::Record,
            typeid(Held),
            [] { return write(saved().*Member); },
            [](const std::string& json) { read(json, saved().*Member); },
            complete<Held>};
}

// Takes the dictionary itself by reference, so it has to be an object that lives as long as the
// program.
template <auto& Held>
SaveFile dictionary(const std::string& name, const std::string& cloudKey) {
    return {name + ".json",
            cloudKey,
            SaveFile::Dictionary,
            typeid(Held),
            [] { return write(Held); },
            [](const std::string& json) { read(json, Held); },
            complete<std::remove_reference_t<decltype(Held)>>};
}

}  // namespace

std::span<const SaveFile> saveFiles() {
    // Static, so each row keeps its address for the whole run: SaveTexts and the set in
    // loadSavedGame use pointers to rows as keys. A type should appear once, because saveFileOf
    // returns the first match.
    static const SaveFile files[] = {
        record<&DataManager::Characterdata>("CharacterData"),
        record<&DataManager::StatData>("StatData"),
        record<&DataManager::PlayTimedata>("PlayTimeData"),
        record<&DataManager::Tutodata>("TutorialData"),
        record<&DataManager::HamData>("HamData"),
        record<&DataManager::FurData>("FurnitureData"),
        record<&DataManager::Albadata>("AlbaData"),
        record<&DataManager::ClubData>("ClubData"),
        record<&DataManager::Albumdata>("AlbumData"),
        record<&DataManager::NPCInfodata>("NPCData"),
        record<&DataManager::Skilldata>("SkillData"),
        record<&DataManager::Recipedata>("RecipeData"),
        record<&DataManager::Settingdata>("SettingData"),
        record<&DataManager::Goodsdata>("GoodsData"),
        record<&DataManager::Questdata>("QuestData"),
        record<&DataManager::BrideData>("BrideData"),
        record<&DataManager::GradeData>("GradeData"),
        dictionary<MessageList::MessageDataDic>("MessageData", "messageData"),
        dictionary<CouponList::CouponDataDic>("CouponData", "couponData"),
        dictionary<PetList::PetDataDic>("PetData", "petData"),
        dictionary<PetCostumeList::PetCostumeDataDic>("PetCostumeData", "petCostumeData"),
        dictionary<MyCostumeList::MyCostumeDataDic>("MyCostumeData", "myCostumeData"),
        dictionary<MyHairList::MyHairDataDic>("MyHairData", "myHairData"),
        dictionary<MyAccList::MyAccDataDic>("MyAccData", "myAccData"),
        dictionary<ItemList::ItemDataDic>("ItemData", "itemData"),
        dictionary<FishList::FishDataDic>("FishData", "fishData"),
        dictionary<PotionList::PotionDataDic>("PotionData", "potionData"),
        dictionary<AlpacaList::AlpacaDataDic>("AlpacaData", "alpacaData"),
        dictionary<InstNPCList::InstNPCDataDic>("InstNPCData", "instnpcData"),
        dictionary<NpcloveList::NpcloveDataDic>("NpcloveData", "npcloveData"),
    };
    return files;
}

const SaveFile& saveFileOf(const std::type_info& type) {
    for (auto& file : saveFiles())
        if (file.type == type) return file;
    // The type of a dictionary is that of the whole container, not of its entries. Asking for a
    // type that is not in the table is a programming error, hence the exception instead of an
    // empty result.
    throw std::logic_error(std::string("no file holds a ") + type.name());
}

std::string SaveFile::encrypt(const std::string& text, const std::string& key) const {
    // The blanks below are for records only.
    if (kind == Dictionary) return DictionaryJsonUtility::Encrypt(text, key);
    // A damaged vector at the start of the file changes the first 16 bytes of the text and nothing else. In blanks that
    // is noticed; in a name or number it would pass for what the player had.
    return EncryptionManager::EncryptJson(std::string(16, ' ') + text, key);
}

// Blanks in front of a record need no removal here, because JSON allows them before a value.
std::string SaveFile::decrypt(const std::string& text, const std::string& key) const {
    return kind == Record ? EncryptionManager::DecryptWithKey(text, key) : DictionaryJsonUtility::Decrypt(text, key);
}

bool isJsonObject(const std::string& text) {
    // The bounds are checked first, so that text nested too deep never gets to the parser. The
    // false makes broken JSON come back as a discarded value, which is no object, instead of an
    // exception.
    return isBoundedJson(text) && Json::parse(text, nullptr, false).is_object();
}
