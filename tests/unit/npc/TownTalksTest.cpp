#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/scene/Animator.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "npc/EmtyNPC.h"
#include "npc/TownTalks.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

struct TownTalksTest : GameTest {
    EmtyNPC& person = templates().create("figures/EmtyNPC", layer("world")).get<EmtyNPC>();
    void end(TownTalk kind) {
        hub().CString_->NowTalkNPC = person;
        person.AnimSetting(Stance::Talks);
        person.EmotionSetting(Feeling::Pleased);
        stage().follow(kind);
        EXPECT_FALSE(hub().CString_->NowTalkNPC);
    }
};

TEST_F(TownTalksTest, NeighboursGoOnWithWhatTheyDid) {
    for (auto [neighbour, v, motion] : {std::tuple{24, 1, 3}, {20, 1, -1}, {39, 0, 11}, {7, 0, 0}}) {
        person.CharacterSetting_Instant(neighbour);
        end(neighbourTalk);
        EXPECT_EQ(person.anim->vAxisRaw, v) << neighbour;
        EXPECT_EQ(person.anim->DownSpeed, motion) << neighbour;
    }
}

TEST_F(TownTalksTest, OnlyARewardCountsAndTheRodIsGivenOnce) {
    person.CharacterSetting_Instant(31);
    end(neighbourTalk);
    EXPECT_EQ(saved().Questdata.InstNPCQuest[31], 0);
    end(rewardingTalk);
    EXPECT_EQ(saved().Questdata.InstNPCQuest[31], 1);
    EXPECT_FALSE(person.Obj_Emotion->shown());
    person.CharacterSetting_Instant(25);
    end(neighbourTalk);
    EXPECT_TRUE(saved().Tutodata.Tuto_Fishing);
    stage().follow(neighbourTalk);  // and nobody is there any more
}

TEST_F(TownTalksTest, EveryFifthRequestMarksWhoeverHasAReward) {
    Object& street = hub().MM->obtain("10000_Village")->object();
    const Object& mark = *street.find("NPC_nomal1")->get<EmtyNPC>().Obj_Emotion;  // of neighbour 0
    for (auto [requests, marked] : {std::pair{0, false}, {4, false}, {5, true}, {6, false}}) {
        saved().Questdata.InstNPCQuest[0] = requests;
        street.show();
        EXPECT_EQ(mark.shown(), marked) << requests;
        street.hide();
    }
}

}  // namespace
