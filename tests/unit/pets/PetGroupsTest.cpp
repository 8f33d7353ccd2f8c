/*
 * Checks which pets accompany the player in the home and job groups, and how the three presets
 * behind a group feed the list. A preset may name pets that are unknown, doubled, away or too
 * many, and along gives just those that count at the moment. After a change to trips or presets
 * made directly in the save, align brings the list up to date.
 */
#include "GameTest.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "pets/PetGroups.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"

namespace {

using Pets = PetGroups::Pets;
constexpr PetGroup home = PetGroup::Home, job = PetGroup::Job;

struct PetGroupsTest : GameTest {
    CharacterData& player = saved().Characterdata;

    PetGroupsTest() {
        // Only codes in this dictionary are pets that exist, so "nobody" and "gone" in the tests
        // are not.
        for (const char* code : {"a", "b", "c", "d"}) PetList::PetDataDic[code].Code = code;
        // With 1 here the home group has room for two pets, on which the expected lists below
        // rely.
        TextSetting::Txt_House_Pet.at(0) = 1;
    }
};

TEST_F(PetGroupsTest, TakeEachPetOnceAndNoMoreThanFit) {
    for (const char* pet : {"a", "a", "nobody", "b", "c"}) PetGroups::add(home, pet);
    EXPECT_EQ(PetGroups::along(home), (Pets{"a", "b"}));
    EXPECT_NE(PetGroups::whyNotAdd(home, "c")->find('2'), std::string::npos);
    // The groups are separate, so a pet at home may also have a job.
    EXPECT_FALSE(PetGroups::whyNotAdd(job, "a"));
}

TEST_F(PetGroupsTest, APetThatLeftDoesNotComeBackWithThePresets) {
    for (PetGroup group : petGroups)
        for (const char* pet : {"a", "b"}) PetGroups::add(group, pet);
    PetGroups::removeEverywhere(PetGroups::along(home).front());
    PetGroups::align();
    for (PetGroup group : petGroups) EXPECT_EQ(PetGroups::along(group), Pets{"b"});
}

TEST_F(PetGroupsTest, PresetsKeepTheirListsAndGiveWhatFits) {
    PetGroups::add(home, "a");
    player.PlayerPetInfo_set2 = {"gone", "b", "b", "c", "d"};
    PetGroups::choose(home, 2);
    // "gone" is unknown, the second "b" is a repeat and "d" no longer fits, yet the preset itself
    // keeps its five names.
    EXPECT_EQ(PetGroups::along(home), (Pets{"b", "c"}));
    EXPECT_EQ(player.PlayerPetInfo_set2.size(), 5u);
    PetGroups::choose(home, 1);
    EXPECT_EQ(PetGroups::along(home), Pets{"a"});

    PetGroups::forget("b");
    // "a" has to leave the dictionary first, since forgetMissing strikes names that are not in it.
    // "b" still exists and is struck by forget, both times.
    PetList::PetDataDic.erase("a");
    PetGroups::forgetMissing();
    EXPECT_EQ(player.PlayerPetInfo_set1, Pets{});
    EXPECT_EQ(player.PlayerPetInfo_set2, (Pets{"c", "d"}));
}

TEST_F(PetGroupsTest, WhoeverIsOnATripKeepsTheirPlaceAlsoWhenAnotherJoins) {
    // A pet named in this slot is on a trip: it isn't along, but its preset still lists it.
    saved().StatData.PetCenterPet.at(0) = "a";
    player.PlayerPetInfo_set2 = {"a"};
    PetGroups::choose(home, 2);
    PetGroups::add(home, "b");
    EXPECT_EQ(PetGroups::along(home), Pets{"b"});
    saved().StatData.PetCenterPet.at(0) = "";
    PetGroups::align();
    EXPECT_EQ(PetGroups::along(home), (Pets{"b", "a"}));

    saved().StatData.PetCenterPet.at(0) = "a";
    PetGroups::align();
    PetGroups::add(home, "c");
    saved().StatData.PetCenterPet.at(0) = "";
    // "b" and "c" have filled both places, so "a" finds none on its return and doesn't get in
    // later either, when "d" replaces "c".
    PetGroups::align();
    EXPECT_EQ(PetGroups::along(home), (Pets{"b", "c"})) << "who came meanwhile isn't sent away";
    PetGroups::remove(home, "c");
    PetGroups::add(home, "d");
    PetGroups::align();
    EXPECT_EQ(PetGroups::along(home), (Pets{"b", "d"}));
}

TEST_F(PetGroupsTest, AnOlderGameKeepsItsPets) {
    player.PlayerPetInfo = {"a"};
    // Preset 0 marks a save from before presets; align then makes the current pets the first
    // preset.
    player.PlayerPetPreset = 0;
    PetGroups::align();
    EXPECT_EQ(player.PlayerPetPreset, 1);
    EXPECT_EQ(player.PlayerPetInfo, Pets{"a"});
    EXPECT_EQ(player.PlayerPetInfo_set1, Pets{"a"});
}

TEST_F(PetGroupsTest, ThePlaymateStays) {
    PetGroups::add(home, "a");
    player.PlayerPetInfo_set3 = {"a"};
    auto& figure = scene().root().add("Pet").add<isPlayerPet>();
    figure.Pet_Key = "a";
    // While the player is busy with "a", home may change only to a preset that contains it: the
    // third does, the empty second doesn't. The job group isn't affected.
    GameManager::GM_->_NowGetPet = figure;
    EXPECT_TRUE(PetGroups::whyNotLeaveHome("a"));
    EXPECT_TRUE(PetGroups::whyNotChoose(home, 2));
    EXPECT_FALSE(PetGroups::whyNotChoose(home, 3));
    EXPECT_FALSE(PetGroups::whyNotChoose(job, 2));
}

}  // namespace
