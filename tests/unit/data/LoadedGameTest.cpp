/*
 * Starts and restarts the saved game in a folder of its own and looks at what loading makes of it.
 * A new player gets first belongings and lists as long as the text tables; an older save keeps its
 * values while short lists grow. The reload helper writes the files out and reads them back, so
 * the tests see what survives on disk. The last test uses the GameTest fixture instead, because it
 * needs a running app to pause.
 */
#include <gtest/gtest.h>

#include "GameTest.h"
#include "data/records/ItemData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/save/DataManager.h"
#include "data/save/DictionaryJsonUtility.h"
#include "data/save/EncryptionManager.h"
#include "engine/platform/SafeFiles.h"

namespace {

struct LoadedGameTest : testing::Test {
    TestFolder folder;

    LoadedGameTest() {
        // The folder has to be set before anything is loaded, and the text tables read, as they
        // give the lengths of the lists.
        setDataFolder(folder.path);
        TextSetting::TextFirstSetting();
    }
    // Closing happens in the destructor's body, while the folder still exists; members are
    // destroyed only afterwards.
    ~LoadedGameTest() override { DataManager::close(); }

    // Everything is on disk and read again, as at the next start.
    static void reload() {
        // Every file is marked, so a test may change a record directly without saying so.
        for (auto& file : saveFiles()) saved().mark(file);
        DataManager::close();
        loadSavedGame();
    }
};

TEST_F(LoadedGameTest, ANewPlayerOwnsTheFirstThingsAndKnowsEverybody) {
    loadSavedGame();
    EXPECT_EQ(ItemList::ItemDataDic.size(), 1u);
    EXPECT_EQ(ItemList::ItemDataDic[2].Num, 1);
    EXPECT_EQ(MyHairList::MyHairDataDic[0].Rank, 1);
    EXPECT_EQ(MyCostumeList::MyCostumeDataDic[0].Rank, 1);
    EXPECT_TRUE(MyAccList::MyAccDataDic.empty());

    const auto jobs = TextSetting::AlbaInfo.size(), people = TextSetting::NPCNameInfo.size();
    // One entry for each job in the text table, starting at level 1.
    EXPECT_EQ(saved().Albadata.LV, std::vector<int>(jobs, 1));
    EXPECT_EQ(saved().Albadata.RegEx, std::vector<int>(jobs));
    EXPECT_EQ(saved().Albadata.Wage.back(), TextSetting::AlbaInfo.back().Price);
    EXPECT_EQ(saved().NPCInfodata.NPCLove, std::vector<bool>(people));
    EXPECT_EQ(saved().NPCInfodata.Hair.back(), TextSetting::NPCNameInfo.back().Hair);
    EXPECT_EQ(saved().Recipedata.Get.size(), TextSetting::FoodInfo.size());

    EXPECT_TRUE(saved().finishWriting());
    for (auto& file : saveFiles()) EXPECT_TRUE(std::filesystem::exists(folder.path / file.name)) << file.name;
}

TEST_F(LoadedGameTest, ListsOfOlderSavesGrowAndKeepWhatTheyHold) {
    loadSavedGame();
    auto& jobs = saved().Albadata;
    // The lists are cut to different lengths on purpose, so each must be filled up by itself and
    // not by the length of a neighbour.
    jobs.LV = {3, 1};
    jobs.EXP = {0.5f, 0};
    jobs.RegEx = {7};
    saved().NPCInfodata.NPCLove = {true};  // shorter than the other lists
    saved().NPCInfodata.Hair[0] = 12;
    saved().Recipedata.Get = {2};
    // Seven entries where eight are expected: the new one must come in as false, although the
    // others are true.
    saved().Questdata.EndingQ = std::vector<bool>(7, true);
    // A rank below 1 is raised to 1 on loading.
    MyHairList::MyHairDataDic[9].Rank = -3;
    reload();

    EXPECT_EQ(saved().Albadata.LV[0], 3);
    EXPECT_EQ(saved().Albadata.EXP[0], 0.5f);
    EXPECT_EQ(saved().Albadata.RegEx[0], 7);
    // The wage was not set above, yet it follows the level: level 3 pays 3000 more than the price
    // in the table.
    EXPECT_EQ(saved().Albadata.Wage[0], TextSetting::AlbaInfo[0].Price + 3000);
    EXPECT_EQ(saved().Albadata.LV.size(), TextSetting::AlbaInfo.size());
    EXPECT_EQ(saved().NPCInfodata.NPCLove.size(), TextSetting::NPCNameInfo.size());
    EXPECT_TRUE(saved().NPCInfodata.NPCLove[0]);
    EXPECT_EQ(saved().NPCInfodata.Hair.size(), TextSetting::NPCNameInfo.size());
    EXPECT_EQ(saved().NPCInfodata.Hair[0], 12);
    EXPECT_EQ(saved().Recipedata.Get[0], 2);
    EXPECT_EQ(saved().Questdata.EndingQ.size(), 8u);
    EXPECT_FALSE(saved().Questdata.EndingQ[7]);
    EXPECT_EQ(MyHairList::MyHairDataDic[9].Rank, 1);
}

TEST_F(LoadedGameTest, TheLanguageIsKeptWhicheverFileIsLeft) {
    loadSavedGame();
    EXPECT_EQ(TextSetting::Lang, "KOR");
    reload();
    EXPECT_EQ(TextSetting::Lang, "KOR");
    // Both the code of the language and its number have to come back after the restart.
    change(saved().Settingdata).Lang = "SPA";
    reload();
    EXPECT_EQ(TextSetting::Lang, "SPA");
    EXPECT_EQ(TextSetting::Langint, Language::Spanish);
}

// There is no next tick that could write what is marked, and the system may end the game.
TEST_F(GameTest, APausedGameIsOnDisk) {
    saved().Goodsdata.Me_isMoney = 1234;
    save(saved().Goodsdata);
    // No tick runs between save and this call, so the pause itself must do the writing.
    app->follow(true);
    const auto json = EncryptionManager::DecryptWithKey(readFile(folder.path / "GoodsData.json"), saved().userUuid());
    // The text is compared literally, so the space after the colon and the comma belong to the
    // expected format.
    EXPECT_NE(json.find("\"Me_isMoney\": 1234,"), json.npos);
}

}  // namespace
