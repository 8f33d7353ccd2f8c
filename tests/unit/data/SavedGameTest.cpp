/*
 * Takes the game's saves through a whole round: values go into the records and dictionaries,
 * DataManager writes them to a temporary folder, and after it is closed they are read back as if
 * the game had been started anew. Between writing and reading, the tests damage, swap or block
 * files on disk, change the key, or feed JSON straight to a save file. Results are compared as
 * money read back or as the JSON text of the save files. The dictionaries are static members
 * outside the manager, so a test that relies on their content clears, fills or loads them first.
 */
#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <bit>
#include <fstream>
#include <random>

#include "TestFolder.h"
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
#include "data/save/Ranges.h"
#include "data/tables/AlpacaQuest.h"
#include "data/texts/TextSetting.h"
#include "engine/base/BuildSettings.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/KeyValues.h"
#include "engine/platform/SafeFiles.h"

namespace {

// A record that leaves one of its fields out of MEMBERS. With a four-byte int the struct takes 8
// bytes with or without the second bool, so comparing sizes alone would not show that it was
// forgotten.
struct Forgetful {
    bool listed, hidden;  // the second is no larger than the gap behind the first
    int number;
    MEMBERS(listed, number);
};
// IsRecord is asserted as well, so that the second half is false because of the unlisted field and
// not because the type is no record at all.
static_assert(IsRecord<Forgetful> && !listsAllFields<Forgetful>);

// Gives every field a value that no other has.
class Filler {
   public:
    // Takes fields by reference and fills them from left to right. The order matters, since the
    // values are derived from a running count.
    template <class... Held>
    void operator()(Held&... held) {
        (fill(held), ...);
    }

   private:
    template <class Value>
    void fill(Value& value) {
        // Counts records and containers too, so the numbers given to plain values have gaps but do
        // not repeat within one Filler.
        ++count_;
        if constexpr (IsRecord<Value>) {
            // Passes the record's fields back to operator(). Since *this is handed over by
            // reference, nested fields go on with the same count; a copy would start repeating
            // numbers.
            std::apply(*this, value.members());
        } else if constexpr (std::same_as<Value, bool>) {
            // A bool has no room for a number, so the count is not used here.
            value = true;
        } else if constexpr (std::same_as<Value, std::int64_t>) {
            // Close to the upper limit a double can no longer tell neighbouring integers apart, so
            // a detour through double would change the value.
            value = std::numeric_limits<std::int64_t>::max() - count_;
        } else if constexpr (std::is_arithmetic_v<Value>) {
            // Gives a minus sign and, where the type has them, decimals: a count of 25 becomes
            // -2.5 in a double and -2 in an int.
            value = static_cast<Value>(-count_ / 10.0);
        } else if constexpr (std::derived_from<Value, std::string>) {
            // Mixes alphabets, an emoji of four UTF-8 bytes, and a quote and a line break, which
            // JSON has to escape.
            value = "이름 ชื่อ 🌼 \"\n" + std::to_string(count_);
        } else if constexpr (IsArray<Value>) {
            for (auto& element : value) fill(element);
        } else {
            // Emptied first, so that filling twice leaves the same three elements instead of six.
            value.clear();
            for (int i = 0; i < 3; ++i) {
                // Built apart and then appended, which also works for a std::vector<bool>, whose
                // elements cannot be bound to a bool reference.
                typename Value::value_type element{};
                fill(element);
                value.push_back(element);
            }
        }
    }

    template <class Value>
    void fill(Dictionary<int, Value>& dictionary) {
        // The keys are not in ascending order, and a Dictionary keeps the order in which they were
        // added, so sorting them on the way through a file would change the text. Entries under
        // other keys stay in place.
        for (int key : {30, 10, 20}) fill(dictionary[key]);
    }

    template <class Value>
    void fill(Dictionary<std::string, Value>& dictionary) {
        for (auto key : {"zoe", "amy", "mia"}) fill(dictionary[key]);
    }

    // Starts at 0 in a new Filler, so two fills over the same arguments give equal values. The
    // tests rely on this when they compare loaded data with a second fill.
    int count_ = 0;
};

// Gives each test a folder of its own, set as the data folder before the test touches a file.
class SavedGame : public testing::Test {
   protected:
    SavedGame() { setDataFolder(folder.path); }
    // Runs before the member folder is destroyed, so the manager is closed while its files still
    // have a place.
    ~SavedGame() override { DataManager::close(); }

    static DataManager& data() { return DataManager::Instance(); }
    // A save file is looked up by the type of what it holds; for the items that is the type of the
    // whole dictionary, not of one item.
    static const SaveFile& goods() { return saveFileOf(typeid(GoodsData)); }
    static const SaveFile& items() { return saveFileOf(typeid(ItemList::ItemDataDic)); }

    // One Filler goes through everything, so the order of the arguments decides the values. A
    // saved record missing from this list would be compared at whatever value it happens to have,
    // which proves little.
    static void fillAll() {
        auto& d = data();
        Filler()(d.Characterdata, d.StatData, d.PlayTimedata, d.Tutodata, d.HamData, d.FurData, d.Albadata, d.ClubData,
                 d.Albumdata, d.NPCInfodata, d.Skilldata, d.Recipedata, d.Settingdata, d.Goodsdata, d.Questdata,
                 d.BrideData, d.GradeData, MessageList::MessageDataDic, CouponList::CouponDataDic, PetList::PetDataDic,
                 PetCostumeList::PetCostumeDataDic, MyCostumeList::MyCostumeDataDic, MyHairList::MyHairDataDic,
                 MyAccList::MyAccDataDic, ItemList::ItemDataDic, FishList::FishDataDic, PotionList::PotionDataDic,
                 AlpacaList::AlpacaDataDic, InstNPCList::InstNPCDataDic, NpcloveList::NpcloveDataDic);
    }

    // Marking makes a file due for writing; finishWriting returns false when a write was refused,
    // as RefusedWriteIsTriedAgain shows.
    static void saveAll() {
        for (auto& file : saveFiles()) data().mark(file);
        EXPECT_TRUE(data().finishWriting());
    }

    static void loadAll() {
        // A file whose load returns false takes an empty object instead, so its record still gets
        // JSON from somewhere before the texts are compared.
        for (auto& file : saveFiles())
            if (!data().load(file)) file.take("{}");
    }

    // A snapshot by file name. The texts are copies, so they keep their content when the records
    // are changed or loaded afterwards.
    static std::map<std::string, std::string> everything() {
        std::map<std::string, std::string> texts;
        for (auto& file : saveFiles()) texts[file.name] = file.json();
        return texts;
    }

    // Returns after the write has ended, so a test can change the file on disk right away.
    static void saveMoney(double money) {
        data().Goodsdata.Me_isMoney = money;
        data().mark(goods());
        EXPECT_TRUE(data().finishWriting());
    }

    // After a new start of the game
    static double loadMoney() {
        // Without closing first, the number returned could be the one still in memory and would
        // say nothing about the file.
        DataManager::close();
        data().load(goods());
        return data().Goodsdata.Me_isMoney;
    }

    std::filesystem::path file(const std::string& name) const { return folder.path / name; }
    // The stream is a temporary and closes at the end of the statement, so the text is on disk
    // before the next call.
    void write(const std::string& name, const std::string& text) const { std::ofstream(file(name)) << text; }

    TestFolder folder;
};

}  // namespace

TEST_F(SavedGame, EverythingComesBackInANewProcess) {
    // The child fills and saves in its own copy of the memory, so its values can reach the parent
    // through the files alone.
    pid_t earlier = fork();
    if (earlier == 0) {
        fillAll();
        saveAll();
        // Failed expectations in the child are unknown to the parent, so they travel as the exit
        // code. _exit also skips destructors, which keeps the child from tearing down the fixture
        // the parent still uses.
        _exit(HasFailure());
    }
    int status;
    waitpid(earlier, &status, 0);
    // Zero means a normal end with code 0; a child killed by a signal gives another number.
    ASSERT_EQ(status, 0);

    loadAll();
    // Taken before the second fill, which repeats the child's values in this process to compare
    // against.
    auto loaded = everything();
    fillAll();
    EXPECT_EQ(loaded, everything());
}

template <class Value>
static std::string written(const Value& value) {
    std::string text;
    JsonWriter(text).write(value);
    return text;
}

// The result starts as Value{}, so a number that is not accepted shows up as zero instead of as
// leftover memory.
template <class Value>
static Value writtenAndRead(const Value& value) {
    Value read{};
    fromJson(Json::parse(written(value)), read);
    return read;
}

TEST_F(SavedGame, NumbersAreShortAndExact) {
    // Widened to double, 0.1f would be written as 0.10000000149011612; the writer has to stay with
    // the precision of a float.
    EXPECT_EQ(written(0.1f), "0.1");
    // As a double the largest value would round up to 9223372036854775808, which no longer fits.
    for (auto number : {std::numeric_limits<std::int64_t>::min(), std::numeric_limits<std::int64_t>::max()})
        EXPECT_EQ(writtenAndRead(number), number);
    // The seed is fixed, so a failure comes back on the next run.
    std::mt19937 random(1);
    for (int i = 0; i < 10000; ++i) {
        // Random bits instead of random numbers, so that tiny, huge and subnormal floats come up
        // as well.
        auto number = std::bit_cast<float>(static_cast<std::uint32_t>(random()));
        // JSON has no form for infinity and NaN, and NaN would not even equal itself.
        if (std::isfinite(number)) ASSERT_EQ(writtenAndRead(number), number);
    }
}

TEST_F(SavedGame, OlderFilesKeepTheDefaultsOfWhatTheyLack) {
    auto settings = &saveFileOf(typeid(SettingData));
    // Each member is a case of its own: a good value, a name the record does not know, an array
    // that is too short, a text in place of a bool, and a number far out of range. One bad member
    // must not spoil the others.
    settings->take(
        R"({"Lang": "KOR", "gone": 1, "week7Q_Get": [true], "Setting_BGM": "wrong", "Sort_Kind_Pet": 1e99})");
    auto& read = data().Settingdata;
    EXPECT_EQ(read.Lang, "KOR");
    EXPECT_EQ(read.week7Q_Day, 1);
    // One of seven elements was given; the other six keep their default.
    EXPECT_EQ(read.week7Q_Get, (std::array{true, false, false, false, false, false, false}));
    EXPECT_TRUE(read.Setting_BGM);
    EXPECT_EQ(read.Sort_Kind_Pet, 0);
}

TEST_F(SavedGame, DictionariesKeepTheirOrderAndAddresses) {
    auto& items = ItemList::ItemDataDic;
    items.clear();
    items[7].Num = 1;
    // Taken before six more entries and an erase, so that growing or erasing would show if it
    // moved entries.
    auto address = &items[7];
    for (int key = 6; key > 0; --key) items[key].Num = key;
    // An erased key that is added again goes to the end, not back to its old place: 7, 5, 4, 3, 2,
    // 1, then 6.
    items.erase(6);
    items[6].Num = 9;
    EXPECT_EQ(items.find(7), address);
    // find does not add what it misses, so 8 is absent from the keys below.
    EXPECT_EQ(items.find(8), nullptr);
    std::vector<int> keys;
    for (auto& [key, item] : items) keys.push_back(key);
    EXPECT_EQ(keys, (std::vector{7, 5, 4, 3, 2, 1, 6}));
}

// Files written by any version must open in all later ones.
TEST_F(SavedGame, CiphersStayTheSame) {
    // Compared with fixed texts, since a round trip would still pass if both directions changed
    // together. The second line also requires that Encrypt gives the same text for the same input
    // and key.
    EXPECT_EQ(EncryptionManager::DecryptWithKey("AAECAwQFBgcICQoLDA0OD6TAmDvzoU/Jiapq+Dpxo7o=", "key"), "{}");
    EXPECT_EQ(DictionaryJsonUtility::Encrypt("{}", "key"), "d680UT4kcjzFDQRfZ408WA==");
}

TEST_F(SavedGame, FilesFromBeforeSigningInOpenAndTakeTheNewKey) {
    saveMoney(1);
    keyValues().set("UserUuidKey", "cloud id");
    EXPECT_EQ(loadMoney(), 1);
    // Loading alone does not encrypt the file anew; the next save does, as the lines below show.
    EXPECT_FALSE(data().opens(goods(), "cloud id"));
    saveMoney(2);
    EXPECT_TRUE(data().opens(goods(), "cloud id"));

    // A file under the build's own pass phrase has to open too, even though a user key is set by
    // now.
    write("GoodsData.json", EncryptionManager::EncryptJson(R"({"Me_isMoney": 3})", buildSetting("passPhrase")));
    EXPECT_EQ(loadMoney(), 3);
    // Plain JSON is read as well. Key 5 comes twice and the later entry replaces the whole item,
    // so Acc is 0 again and not 1. The null and the entry with a text as key are dropped, which
    // leaves one item.
    write("ItemData.json",
          R"({"data": [{"Key": 5, "Value": {"Acc": 1}}, {"Key": 5, "Value": {"Num": 6}}, null, {"Key": "x"}]})");
    data().load(items());
    EXPECT_EQ(ItemList::ItemDataDic.size(), 1);
    EXPECT_EQ(ItemList::ItemDataDic[5].Num, 6);
    EXPECT_EQ(ItemList::ItemDataDic[5].Acc, 0);
}

TEST_F(SavedGame, DamagedFileGivesWayToItsBackup) {
    saveMoney(1);
    // The second save leaves 2 in the file and 1 in the backup.
    saveMoney(2);
    auto good = readFile(file("GoodsData.json"));
    std::mt19937 random(1);
    // Takes turns at cutting the file off, changing one byte and inserting a foreign character.
    // The test does not renew the backup, so loading must leave it usable through 300 rounds.
    for (int i = 0; i < 300; ++i) {
        auto text = good;
        auto place = random() % text.size();
        if (i % 3 == 0) text.resize(place);
        // Always a real change: an A becomes B, anything else becomes A.
        if (i % 3 == 1) text[place] = text[place] == 'A' ? 'B' : 'A';
        if (i % 3 == 2) text.insert(place, "☹");
        write("GoodsData.json", text);
        auto money = loadMoney();
        ASSERT_TRUE(money == 1 || money == 2) << money << " after damage " << i << " at " << place;
    }
}

TEST_F(SavedGame, BottomlessOrHugeFileGivesWayToItsBackup) {
    const auto& goods = saveFileOf(typeid(GoodsData));
    // Well-formed apart from its depth, and encrypted below so that it gets as far as the parser.
    // A parser that calls itself for each bracket would run out of stack.
    const std::string deep = R"({"a":)" + std::string(100'000, '[') + std::string(100'000, ']') + R"(,"b":1,"c":2})";
    saveMoney(1);
    // Saved twice so that the backup holds 1 as well.
    saveMoney(1);
    write(goods.name, goods.encrypt(deep, data().userUuid()));
    EXPECT_EQ(loadMoney(), 1);
    // Stretches the file to 64 GiB; a load that read it whole would need as much memory.
    std::filesystem::resize_file(file(goods.name), 1LL << 36);
    EXPECT_EQ(loadMoney(), 1);
    // The text begins with an escaped quote. A depth check that took it for the end of the text
    // would count the 100 brackets after it.
    EXPECT_TRUE(isJsonObject(R"({"name":"\")" + std::string(100, '[') + R"("})")) << "brackets in a text nest nothing";
}

TEST_F(SavedGame, AWriteThatCannotBeEndedIsReadAllTheSame) {
    saveMoney(2);
    std::filesystem::rename(file("GoodsData.json"), file("GoodsData.json.tmp"));
    // A directory with something in it cannot be replaced by renaming a file onto it, so the
    // finished .tmp cannot move to its place and has to be read where it is.
    std::filesystem::create_directories(file("GoodsData.json") / "in the way");
    write("Writing.list", "GoodsData.json\nHamData.json\n");
    setDataFolder(folder.path);
    EXPECT_EQ(loadMoney(), 2);
}

TEST_F(SavedGame, ASecondCopyOfTheGameLeavesTheFolderAlone) {
    ASSERT_TRUE(claimDataFolder(folder.path));
    write("GoodsData.json.tmp", "the first one is writing");
    // The claim is refused even to the process that already holds it.
    EXPECT_FALSE(claimDataFolder(folder.path));
    // The .tmp belongs to the first copy's unfinished write, so a refused claim must not clear it
    // away.
    EXPECT_TRUE(std::filesystem::exists(file("GoodsData.json.tmp")));
}

TEST_F(SavedGame, FileThatNothingOpensIsSetAside) {
    for (auto name : {"GoodsData.json", "ItemData.json"}) {
        write(name, "precious");
        // An empty backup leaves nothing to fall back on.
        write(name + std::string(".bak"), "");
    }
    EXPECT_EQ(loadMoney(), GoodsData().Me_isMoney);
    data().load(items());
    EXPECT_TRUE(ItemList::ItemDataDic.empty());
    // A save after the failed load must not cost the player the unreadable file, which by then has
    // to be kept under another name.
    saveMoney(1);
    EXPECT_EQ(loadMoney(), 1);
    EXPECT_EQ(readFile(file("GoodsData.json.lost1")), "precious");
    EXPECT_EQ(readFile(file("ItemData.json.lost1")), "precious");
}

// Puts anything anywhere, as no version of the game ever wrote it.
static void jumble(Json& json, std::mt19937& random) {
    // The long number is the largest unsigned 64-bit value and does not fit a signed one.
    static const Json oddities = {nullptr,       true,          -1, 1e300, 18446744073709551615u, "", "x",
                                  Json::array(), Json::object()};
    // One value in ten is replaced, the document itself included. The arrays and objects put in
    // are empty, so the descent below still comes to an end.
    if (random() % 10 == 0) json = oddities[random() % oddities.size()];
    if (!json.is_structured()) return;
    for (auto& part : json) jumble(part, random);
}

TEST_F(SavedGame, AnyJsonLoads) {
    fillAll();
    std::mt19937 random(1);
    // The texts are taken once before the loop, so what the files take in the meantime does not
    // change them.
    for (auto& [name, text] : everything()) {
        auto& file = *std::ranges::find(saveFiles(), name, &SaveFile::name);
        for (int i = 0; i < 20; ++i) {
            auto json = Json::parse(text);
            jumble(json, random);
            file.take(json.dump());
            // Jumbled JSON cannot be expected back as it was. What was made of it must be stable,
            // though: read again, it has to give the same text.
            auto taken = file.json();
            file.take(taken);
            ASSERT_EQ(file.json(), taken) << json;
        }
    }
}

TEST_F(SavedGame, RefusedWriteIsTriedAgain) {
    saveMoney(1);
    // A directory under the name of the temporary file makes the write fail.
    std::filesystem::create_directory(file("GoodsData.json.tmp"));
    data().Goodsdata.Me_isMoney = 2;
    data().mark(goods());
    EXPECT_FALSE(data().finishWriting());
    std::filesystem::remove(file("GoodsData.json.tmp"));
    // Not marked again: a refused file has to stay due by itself.
    EXPECT_TRUE(data().finishWriting());
    EXPECT_EQ(loadMoney(), 2);
}

TEST_F(SavedGame, AllFilesTakeANewKey) {
    fillAll();
    saveAll();
    auto before = everything();
    // Together with the missing backup this makes a file that no key opens. Adopting the key must
    // still succeed and leave its bytes alone.
    write("HamData.json", "precious");
    std::filesystem::remove(file("HamData.json.bak"));
    before.erase("HamData.json");

    EXPECT_TRUE(data().adoptKey("cloud id"));
    EXPECT_EQ(readFile(file("HamData.json")), "precious");
    // Forces the load below onto the backups.
    for (auto& [name, text] : before) write(name, "damaged: the backup must have the new key too");
    DataManager::close();
    loadAll();
    auto after = everything();
    after.erase("HamData.json");
    EXPECT_EQ(after, before);
}

TEST_F(SavedGame, ItOpensWithoutTheSettingsOfTheDevice) {
    saveMoney(7);
    EXPECT_TRUE(data().adoptKey("cloud id"));
    for (auto name : {"KeyValues.json", "KeyValues.json.bak"}) write(name, "damaged");
    const TestFolder another;
    // Going to an empty folder and back makes the key values be read anew. The user's key is then
    // gone from them, and the saves must open all the same.
    setDataFolder(another.path);
    EXPECT_FALSE(keyValues().has("UserUuidKey")) << "they are read anew";
    setDataFolder(folder.path);
    EXPECT_EQ(loadMoney(), 7);
}

TEST_F(SavedGame, NothingIsSavedOverARestoredGame) {
    TextSetting::TextFirstSetting();
    fillAll();
    std::map<std::string, std::string> cloudCopy;
    for (auto& file : saveFiles()) {
        // The copy keeps the raw values, while the record takes them cut to their ranges. The
        // state compared at the end is thus what a restore has to make of the raw copy.
        cloudCopy[file.cloudKey] = file.json();
        file.take(withinRanges(file, file.json()));  // as it must arrive
    }
    auto before = everything();
    DataManager::close();

    saveMoney(1);
    auto damaged = cloudCopy;
    // One unreadable entry among good ones must turn down the whole restore and leave the saved
    // game as it was.
    damaged["petData"] = "<html>";
    EXPECT_FALSE(data().restore(damaged, "cloud id"));
    EXPECT_EQ(loadMoney(), 1);

    EXPECT_TRUE(data().restore(cloudCopy, "cloud id"));
    // A save that comes due after the restore, while the old game may still be in memory, must not
    // replace the restored files.
    data().mark(goods());
    data().finishWriting();
    DataManager::close();
    loadAll();
    EXPECT_EQ(everything(), before);
}

TEST_F(SavedGame, AlpacaQuestAsksForEachCreatureOnce) {
    // Both lists go by the same index, so they must shrink together. The last of equal uids stays:
    // 5 from index 2, 9 from 3 and 7 from 4, with the states 0, 0 and 2.
    auto& uids = data().NPCInfodata.AlpacaQuestUIDs = {5, 7, 5, 9, 7};
    auto& states = data().NPCInfodata.AlpacaQuest = {0, 2, 0, 0, 2};
    RemoveDuplicateAlpacaQuestUIDs();
    EXPECT_EQ(uids, (std::vector{5, 9, 7}));
    EXPECT_EQ(states, (std::vector{0, 0, 2}));
}
