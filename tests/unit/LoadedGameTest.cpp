/*
 * Checks what loading makes of the saved game: the first belongings of a new player, the repair of
 * short lists and bad values, and the writing when the game is paused. The first two tests work on
 * the DataManager without an App, and write to a folder of their own. To see a load after a
 * change, they set fields directly, then write all files, close and load again. The last test runs
 * the whole game and reads the file itself.
 */
#include <gtest/gtest.h>

#include "GameTest.h"
#include "data/DataManager.h"
#include "data/DictionaryJsonUtility.h"
#include "data/EncryptionManager.h"
#include "data/records/ItemData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "engine/SafeFiles.h"

namespace {

struct LoadedGameTest : testing::Test {
    TestFolder folder;

    LoadedGameTest() {
        // The folder must be set before anything is loaded or written.
        setDataFolder(folder.path);
        TextSetting::TextFirstSetting();
    }
    // The body of a destructor runs before the members go, so the manager is closed while the
    // folder still exists.
    ~LoadedGameTest() override { DataManager::close(); }

    static DataManager& data() { return DataManager::Instance(); }

    // Everything is on disk and read again, as at the next start.
    static void reload() {
        // The tests change fields directly, which marks nothing, so every file is marked before
        // closing.
        for (auto& file : saveFiles()) data().mark(file);
        DataManager::close();
        loadSavedGame();
    }
};

TEST_F(LoadedGameTest, ANewPlayerOwnsTheFirstThingsAndKnowsEverybody) {
    loadSavedGame();
    EXPECT_EQ(ItemList::ItemDataDic.size(), 1u);
    // Asking for a missing key may add it, so the size is checked first.
    EXPECT_EQ(ItemList::ItemDataDic[2].Num, 1);
    EXPECT_EQ(MyHairList::MyHairDataDic[0].Rank, 1);
    EXPECT_EQ(MyCostumeList::MyCostumeDataDic[0].Rank, 1);
    EXPECT_TRUE(MyAccList::MyAccDataDic.empty());

    const auto jobs = TextSetting::AlbaInfo.size(), people = TextSetting::NPCNameInfo.size();
    EXPECT_EQ(data().Albadata.LV, std::vector<int>(jobs, 1));
    EXPECT_EQ(data().Albadata.RegEx, std::vector<int>(jobs));
    EXPECT_EQ(data().Albadata.Wage.back(), TextSetting::AlbaInfo.back().Price);
    EXPECT_EQ(data().NPCInfodata.NPCLove, std::vector<bool>(people));
    EXPECT_EQ(data().NPCInfodata.Hair.back(), TextSetting::NPCNameInfo.back().Hair);
    EXPECT_EQ(data().Recipedata.Get.size(), TextSetting::FoodInfo.size());

    // The writing has to be finished before the folder is looked at.
    EXPECT_TRUE(data().finishWriting());
    for (auto& file : saveFiles()) EXPECT_TRUE(std::filesystem::exists(folder.path / file.name)) << file.name;
}

TEST_F(LoadedGameTest, ListsOfOlderSavesGrowAndKeepWhatTheyHold) {
    loadSavedGame();
    auto& jobs = data().Albadata;
    jobs.LV = {3, 1};
    jobs.EXP = {0.5f, 0};
    jobs.RegEx = {7};
    data().NPCInfodata.NPCLove = {true};  // shorter than the other lists
    data().NPCInfodata.Hair[0] = 12;
    data().Recipedata.Get = {2};
    data().Questdata.EndingQ = std::vector<bool>(7, true);
    MyHairList::MyHairDataDic[9].Rank = -3;
    reload();

    EXPECT_EQ(data().Albadata.LV[0], 3);
    EXPECT_EQ(data().Albadata.EXP[0], 0.5f);
    EXPECT_EQ(data().Albadata.RegEx[0], 7);
    // The test never sets the wage: loading works it out from the level, here 3, where level 1
    // earns just the price.
    EXPECT_EQ(data().Albadata.Wage[0], TextSetting::AlbaInfo[0].Price + 3000);
    EXPECT_EQ(data().Albadata.LV.size(), TextSetting::AlbaInfo.size());
    EXPECT_EQ(data().NPCInfodata.NPCLove.size(), TextSetting::NPCNameInfo.size());
    EXPECT_TRUE(data().NPCInfodata.NPCLove[0]);
    EXPECT_EQ(data().NPCInfodata.Hair.size(), TextSetting::NPCNameInfo.size());
    EXPECT_EQ(data().NPCInfodata.Hair[0], 12);
    EXPECT_EQ(data().Recipedata.Get[0], 2);
    EXPECT_EQ(data().Questdata.EndingQ.size(), 8u);
    EXPECT_FALSE(data().Questdata.EndingQ[7]);
    // A rank of -3 is no valid one and comes back as 1.
    EXPECT_EQ(MyHairList::MyHairDataDic[9].Rank, 1);
}

// There is no next tick that could write what is marked, and the system may end the game.
TEST_F(GameTest, APausedGameIsOnDisk) {
    auto& data = DataManager::Instance();
    data.Goodsdata.Me_isMoney = 1234;
    data.SaveGameData("GoodsData.json");
    app->follow(true);
    // The file is encrypted with the user's id as the key, so it is decrypted before the search.
    const auto json = EncryptionManager::DecryptWithKey(readFile(folder.path / "GoodsData.json"), data.userUuid());
    EXPECT_NE(json.find("\"Me_isMoney\": 1234,"), json.npos);
}

}  // namespace
