/*
 * Feeds stored JSON with impossible values through withinRanges and compares one spot of the
 * result. Numbers, lists and keyed records each have their own way of being mended, and values
 * within range must come through unchanged. The other tests make sure that a new game needs no
 * mending, and that the counts of pet and bird drawings agree with the catalogue files.
 */
#include "data/save/Ranges.h"

#include <nlohmann/json.hpp>

#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/base/Log.h"
#include "engine/platform/SafeFiles.h"

namespace {

using nlohmann::json;
using RangesTest = GameTest;

TEST_F(RangesTest, WhatLeadsNowhereIsMendedAndTheRestIsKept) {
    // Some numbers move to the nearest bound, as HouseLV 25 becomes 24; others fall back to a
    // default, as hair 293 becomes 0. FoodInfo drops 9999 and -1 but keeps the 3 twice. Fish_pond
    // loses the 60 and is then cut to four. Save_TodayCos drops its repeated 280 and is filled up
    // with zeros. Short lists grow, AnimalIngrCheck to the length of AnimalFarm. A limit can hang
    // on the key: NowQuestNum 4 stands under key 5 but not under 6.
    const struct {
        // Without the .json ending, which is added for the search.
        std::string file;
        // In turn: the file's content before, a JSON pointer to the spot that matters, and the
        // JSON expected there.
        const char *stored, *where, *mended;
    } cases[]{
        {"FurnitureData", R"({"HouseLV":25})", "/HouseLV", "24"},
        {"FurnitureData", R"({"HouseLV":-1})", "/HouseLV", "0"},
        {"FurnitureData", R"({"HouseLV":25,"Fur_isBed":149})", "/Fur_isBed", "149"},
        {"FurnitureData", R"({"Fur_isIsland":149})", "/Fur_isIsland", "71"},
        {"CharacterData", R"({"Me_Myboom":11})", "/Me_Myboom", "0"},
        {"CharacterData", R"({"Cos_isMyHair":293})", "/Cos_isMyHair", "0"},
        {"CharacterData", R"({"Cos_isMyHair":292})", "/Cos_isMyHair", "292"},
        {"CharacterData", R"({"Cos_isBird":2147483647})", "/Cos_isBird", "0"},
        {"CharacterData", R"({"PetFoodMax":2147483647})", "/PetFoodMax", "1000000000"},
        {"CharacterData", R"({"Roommate":13})", "/Roommate", "-1"},
        {"CharacterData", R"({"FoodInfo":[104,9999,-1,3,3]})", "/FoodInfo", "[104,3,3]"},
        {"CharacterData", R"({"Fish_pond":[60,1,2,3,4,5]})", "/Fish_pond", "[1,2,3,4]"},
        {"CharacterData", R"({"AnimalFarm":[143,145],"AnimalIngrCheck":[true]})", "/AnimalIngrCheck", "[true,false]"},
        {"AlbaData", R"({"LV":[2147483647]})", "/LV/0", "9999"},
        {"AlbaData", R"({"LV":[7]})", "/LV/14", "1"},
        {"AlbaData", R"({"GetAlba":[99]})", "/GetAlba", "[0,3,6]"},
        {"NPCData", R"({"NPCAccSet":[]})", "/NPCAccSet/12", "false"},
        {"NPCData", R"({"Hair":[5,999]})", "/Hair/0", "5"},
        {"NPCData", R"({"NPC12Mry":[true]})", "/NPC12Mry", "[true,false,false,false]"},
        {"QuestData", R"({"QpetEat":[true]})", "/QpetEat/9", "false"},
        {"QuestData", R"({"InstNPCQuest":"none"})", "/InstNPCQuest/39", "0"},
        {"StatData", R"({"PetCenterPet":["a"]})", "/PetCenterPet", R"(["a","",""])"},
        {"StatData", R"({"isEnergy":1e9})", "/isEnergy", "9999"},
        {"SettingData", R"({"Save_TodayCos":[280,280]})", "/Save_TodayCos", "[280,0,0]"},
        {"GoodsData", R"({"Me_isMoney":-123456789012.5})", "/Me_isMoney", "-123456789012.5"},
        {"GoodsData", R"({"Me_isStar":-1})", "/Me_isStar", "0"},
        {"FishData", R"({"data":[{"Key":60},{"Key":59,"Value":{"Num":2}}]})", "/data",
         R"([{"Key":59,"Value":{"Num":2}}])"},
        {"PetData", R"({"data":[{"Key":"a","Value":{"Head":49}}]})", "/data/0/Value/Head", "0"},
        {"MessageData", R"({"data":[{"Key":6,"Value":{"Lovedata":[{"UID":99},{"UID":7}]}}]})",
         "/data/0/Value/Lovedata/0/UID", "7"},
        {"MessageData", R"({"data":[{"Key":6,"Value":{"NowQuestNum":4}}]})", "/data/0/Value/NowQuestNum", "0"},
        {"MessageData", R"({"data":[{"Key":5,"Value":{"NowQuestNum":4}}]})", "/data/0/Value/NowQuestNum", "4"},
        {"MessageData", R"({"data":[{"Key":6,"Value":{"Giftdata":[{"Kind":4},{"Kind":3,"UID":213},{"UID":5}]}}]})",
         "/data/0/Value/Giftdata", R"([{"Kind":0,"UID":5,"Index":0,"Suc":false}])"},
    };
    for (const auto& [name, stored, where, mended] : cases) {
        // The result of the search is used at once, so each name in the table has to be one of the
        // save files.
        const SaveFile& file = *std::ranges::find(saveFiles(), name + ".json", &SaveFile::name);
        // Both sides are parsed, so spacing does not matter and numbers compare by value. A
        // pointer to a spot that is not there throws, which also proves that short lists were
        // filled up.
        EXPECT_EQ(json::parse(withinRanges(file, stored)).at(json::json_pointer(where)), json::parse(mended)) << stored;
    }
}

TEST_F(RangesTest, ANewGameIsSound) {
    // A message of any level counts as a failure. The listener is kept in a variable for as long
    // as the test runs.
    const auto ear = hearLog([](LogLevel, std::string_view message) { ADD_FAILURE() << message; });
    // A new game must pass through withinRanges and complete without a single character changing.
    for (const SaveFile& file : saveFiles()) EXPECT_EQ(file.complete(withinRanges(file, file.json())), file.json());
}

TEST(Ranges, KnowEveryDrawingOfPetsAndBirds) {
    const std::pair<const char*, int> tables[]{{"birds/looks", LookCounts::birds},  {"pets/heads", LookCounts::heads},
                                               {"pets/bodies", LookCounts::bodies}, {"pets/legs", LookCounts::legs},
                                               {"pets/wings", LookCounts::wings},   {"pets/tails", LookCounts::tails}};
    for (auto [table, count] : tables)
        EXPECT_EQ(std::ranges::count(readFile(fmt::format("assets/art/catalogue/{}.csv", table)), '\n') - 1, count)
            << table;
}

}  // namespace
