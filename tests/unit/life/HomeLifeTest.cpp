#include "GameTest.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/drawing/SeenThrough.h"
#include "figures/ways/Walker.h"
#include "home/GridControll.h"
#include "home/MediaIncome.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Places.h"
#include "hub/floor/Things.h"
#include "life/Skills.h"
#include "life/activities/GoingToFurniture.h"
#include "life/activities/HomePlans.h"
#include "life/activities/Pastimes.h"
#include "life/skillup/SkillUpDraws.h"
#include "npc/home/NPCWalk.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

struct HomeLifeTest : GameTest {
    void live(int house, float fullness, float fun, float hygiene) {
        saved().FurData.HouseLV = house;
        hub().MM->HouseFirstSetting();
        GameManager::GM_->FurUseResetting();
        StatData& needs = saved().StatData;
        std::tie(needs.St_isHungry, needs.St_isFun, needs.St_isClean) = std::tuple{fullness, fun, hygiene};
    }
    void occupy(int kind) {
        hub().MM->NowRoom_->Check_FurUse(piece(kind), scene().root().add("guest").add<UseCheck>());
    }
    GridControll* piece(int kind) { return hub().MM->NowRoom_->grid(kind); }
    UseCheck& player() { return *GameManager::GM_->_MyUse; }
};

TEST_F(HomeLifeTest, TheLowestNeedComesFirstAtWhatIsFree) {
    live(0, 10, 50, 50);
    EXPECT_EQ(chooseHomePlan()->pastime, Pastime::Cooking);
    live(0, 50, 50, 10);
    EXPECT_EQ(chooseHomePlan()->where, piece(Furniture::Toilet)->seat(0));
    live(0, 50, 50, 10);
    occupy(Furniture::Toilet);
    const auto plan = chooseHomePlan();
    EXPECT_TRUE(plan->urgent && plan->pastime == Pastime::Washing);
    live(8, 50, 50, 10);
    EXPECT_EQ(chooseHomePlan()->where, piece(Furniture::Washer)->seat(0));
    live(8, 99, 99, 99);
    EXPECT_FALSE(chooseHomePlan()->urgent);
}

TEST_F(HomeLifeTest, APetThatHelpsWithTrainingShortensOnlyThat) {
    PetData& coach = PetList::PetDataDic["coach"];
    coach.Num = 15;
    coach.Rank = 5;
    saved().Characterdata.PlayerPetInfo = {"coach"};
    EXPECT_NEAR((HomePlan{Pastime::Studying, {}}.length()), 15 / 1.15, 0.01);
    EXPECT_EQ((HomePlan{Pastime::Resting, {}}.length()), 15);
}

TEST_F(HomeLifeTest, AHostRestsOnTheFreeHalfOfTheSofa) {
    live(4, 90, 10, 90);
    hub().InviteNum = {Friend::Timo};
    occupy(Furniture::Sofa);
    EXPECT_EQ(chooseHomePlan()->where, piece(Furniture::Sofa)->seat(1));
}

TEST_F(HomeLifeTest, EveryPastimeRestoresANeedWithAndWithoutATelevision) {
    for (const int house : {2, 7})
        for (int pastime = 0; pastime <= static_cast<int>(Pastime::Washing); ++pastime) {
            if (Pastime{pastime} == Pastime::WithAPet) continue;
            live(house, 0, 0, 0);
            beginPastime({Pastime{pastime}, {}})();
            const StatData& needs = saved().StatData;
            EXPECT_EQ(needs.St_isHungry + needs.St_isFun + needs.St_isClean, 6) << pastime;
        }
}

TEST_F(HomeLifeTest, ARefusedTapLeavesNoSeatBooked) {
    live(2, 0, 0, 0);
    occupy(Furniture::Table);
    occupy(Furniture::Table);
    occupy(Furniture::Desk);
    for (const int kind : {Furniture::Basin, Furniture::Desk}) {
        goToFurniture(*piece(kind));
        EXPECT_FALSE(piece(kind)->full()) << kind;
        EXPECT_FALSE(GameManager::GM_->UseFur);
    }
}

TEST_F(HomeLifeTest, WhoeverGoesOutHasLeftTheFurniture) {
    live(0, 50, 50, 10);
    chooseHomePlan();
    EXPECT_GE(player().Use, 0);
    hub().MM->VillageCheck(PlaceId::MainStreet);
    run(5);
    EXPECT_LT(player().Use, 0);
}

TEST_F(HomeLifeTest, NobodyIsSeenThroughTheBedInWhichTheyLie) {
    const auto& figure = hub().Player_isMe->object().get<SeenThrough>();
    live(0, 0, 0, 0);
    const Vec2 bed = piece(Furniture::Bed)->seat(0).middle();
    hub().Player_isMe->object().setWorldPosition(bed);
    EXPECT_FALSE(figure.wanted());
    hub().Player_isMe->object().setWorldPosition(bed - Vec2{0, 1});
    EXPECT_TRUE(figure.wanted());

    hub().MM->VillageCheck(PlaceId::MainStreet, bed);
    run(5);
    EXPECT_TRUE(figure.wanted());
}

TEST_F(HomeLifeTest, WhoSitsOnTheWrongSeatMovesOver) {
    live(4, 0, 0, 0);
    hub().Player_isMe->object().show();
    player().Use = Furniture::Sofa;
    scene().root().start(player().PosCheck(1));
    run(5);
    EXPECT_EQ(hub().Player_isMe->walker->cell(), piece(Furniture::Sofa)->seat(1));
}

TEST_F(HomeLifeTest, FriendsKeepOffTheSpotWhereThePlayerStands) {
    live(0, 0, 0, 0);
    const auto stand = [](Cell cell) { hub().Player_isMe->object().setWorldPosition(cell.middle()); };
    const Vec2 sink = piece(Furniture::Basin)->seat(0).middle();
    stand(piece(Furniture::Basin)->seat(0));
    const Object& housemate = hub().MM->NowRoom_->_RoomNPC->object();
    for (int second = 0, there = 0; second < 600; ++second) {
        run(1);
        there = housemate.worldPosition() == sink ? there + 1 : 0;
        ASSERT_LT(there, 2);
    }

    live(4, 0, 0, 0);
    stand(piece(Furniture::Sofa)->seat(0));
    UseCheck& guest = scene().root().add("guest").add<UseCheck>();
    guest.Kind = UseCheck::Guest;
    EXPECT_EQ(hub().MM->NowRoom_->Check_FurUse(piece(Furniture::Sofa), guest), 1);
}

TEST_F(HomeLifeTest, TheClubAndTheCrazeAddToASkill) {
    CharacterData& me = saved().Characterdata;
    std::tie(me.PlusAb, me.PlusDo, me.Me_Myboom) = std::tuple{2, 5, Skill::Games};
    EXPECT_EQ(gainSkill(Skill::Study), 3);
    EXPECT_EQ(gainSkill(Skill::Games), 7);
    EXPECT_EQ(saved().Skilldata.D_Game, 7);
}

TEST_F(HomeLifeTest, FollowersPayFromFiveHundredOn) {
    for (const auto [followers, income] :
         {std::array{499, 0}, {500, 1000}, {5250, 50'000}, {9999, 99'000}, {10'000, 100'000}, {90'000, 100'000}})
        EXPECT_EQ(CalculateYoutubeReward(followers), income);

    live(0, 100, 100, 100);
    saved().Skilldata.D_Instar = 10'000;
    const double before = saved().Goodsdata.Me_isMoney;
    saved().PlayTimedata.TreeTime = 0;
    run(1199);
    EXPECT_EQ(saved().Goodsdata.Me_isMoney - before, 100'000);
    EXPECT_TRUE(earned(70));
}

TEST_F(HomeLifeTest, HeartsWinAsOftenAsPromised) {
    constexpr int draws = 4000;
    int studyWon = 0, moneyWon = 0;
    for (int draw = 0; draw < draws; ++draw) {
        studyWon += spendHeart(Draw::Study).won;
        moneyWon += spendHeart(Draw::Money).won;
    }
    EXPECT_NEAR(studyWon, draws * 31 / 80, 100);
    EXPECT_NEAR(moneyWon, draws * 41 / 70, 100);
}

}  // namespace
