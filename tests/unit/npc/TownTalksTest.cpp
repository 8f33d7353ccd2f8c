#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/scene/Animator.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Tappable.h"
#include "hub/floor/OpenWindow.h"
#include "npc/EmtyNPC.h"
#include "npc/TownTalks.h"
#include "phone/PhoneControll.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Stage.h"
#include "world/places/GateVisitors.h"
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

TEST_F(TownTalksTest, WhoSomebodyIsDecidesWhatHappens) {
    const auto talks = [&] {
        meet(person);
        const bool began = hub().CString_->talking();
        hub().CString_->object().hide();
        return began;
    };
    person.object().show();
    EXPECT_FALSE(talks()) << "nobody yet";
    person.CharacterSetting_Instant(3);
    EXPECT_TRUE(talks());
    hub().PC_->ReviewQuestCheck = true;
    EXPECT_FALSE(talks()) << "the gambler, while the lottery is closed";
    person.CharacterSetting_Instant(8);
    person.LeaderNow = true;
    EXPECT_FALSE(talks()) << "a leader without a club";
    person.CharacterSetting_Ranker(0, 0, 0, "Bo");
    EXPECT_TRUE(talks());
    person.CollStop = true;
    EXPECT_FALSE(talks());
}

TEST_F(TownTalksTest, ATipInTheBubblePaysUntilItIsGone) {
    person.object().show();
    person.MoneyGetEmotionSetting();
    const double before = saved().Goodsdata.Me_isMoney;
    const Tappable& tip = person.Obj_Emotion->get<Tappable>();
    tip.onTap();
    EXPECT_EQ(saved().Goodsdata.Me_isMoney, before + 100);
    person.EmotionOff();
    EXPECT_FALSE(tip.onTap);
}

TEST_F(TownTalksTest, SantaOutstaysTheOtherVisitors) {
    hub().MM->HouseFirstSetting();
    run(2);
    for (Visitor visitor : {Visitor::Santa, Visitor::Ghost}) hub().visitors->arrive(visitor);
    run(5);
    hub().visitors->sendAllAway();
    EXPECT_FALSE(hub().visitors->figure(Visitor::Ghost));
    const Ref<Object> santa = hub().visitors->figure(Visitor::Santa);
    ASSERT_TRUE(santa);
    EXPECT_GT(Cell::at(santa->worldPosition()).y, hub().MM->home->cell("GatePos").y) << "has come in by the gate";
    meet(santa->get<EmtyNPC>());
    EXPECT_FALSE(OpenWindow::any());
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
