/*
 * Seats two people on the sofa of a home and lets game time run to see what their talk does to
 * them and to the player. guest invites somebody and hands out the part of them that uses
 * furniture, and talk puts two such parts on the sofa and starts the conversation. The tests share
 * the flag UseFur, which is up while the player is on a piece of furniture and must not be touched
 * by the talk of others.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/RoomGuests.h"
#include "home/UseCheck.h"
#include "hub/floor/Things.h"
#include "npc/home/RoommateNPC.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"
#include "world/player/GameManager.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

struct FurnitureTalkTest : GameTest {
    GameManager& mover = *GameManager::GM_;
    Ref<GridControll> sofa;

    FurnitureTalkTest() {
        mover.homeLife = nullptr;
        mover.UseFur = false;
        // The level has to be set before HouseFirstSetting, which sets up the home by it. The sofa
        // can be fetched only afterwards, from the room that is then the current one.
        saved().FurData.HouseLV = 14;
        hub().MM->HouseFirstSetting();
        sofa = hub().MM->NowRoom_->grid(Furniture::Sofa);
    }

    UseCheck& guest(int npc) {
        hub().messages->MakeMessage(npc, 0);
        hub().InviteNum.push_back(npc);
        hub().guests->InviteNPCFigureGet();
        run(5.1);
        return *hub().MM->InviteNPC.back()->_NPCUse;
    }

    void talk(UseCheck& first, UseCheck& second) {
        // Both are freed before either sits down again, so that the same pair can talk twice in
        // one test. Use is set by hand because Check_FurUse just gives out the place.
        for (UseCheck* one : {&first, &second}) one->FurUseResetting();
        for (UseCheck* one : {&first, &second}) {
            hub().MM->NowRoom_->Check_FurUse(sofa.get(), *one);
            one->Use = Furniture::Sofa;
        }
        sofa->FurTalkSetting();
    }

    void runUntil(auto done) {
        // Looks once a second, for a minute at most, so a state has to last about a second to be
        // noticed. A failed ASSERT_TRUE leaves this helper but not the test that called it.
        for (int second = 0; second < 60 && !done(); ++second) run(1);
        ASSERT_TRUE(done());
    }
};

TEST_F(FurnitureTalkTest, TwoGuestsLeaveThePlayerAloneAndGrowNoFonderOverWhatOneDislikes) {
    UseCheck &timo = guest(Friend::Timo), &rosa = guest(Friend::Rosa);
    TextSetting::NPCNameInfo[Friend::Rosa].Like = {97};  // fitness
    talk(timo, rosa);
    EXPECT_FALSE(mover.UseFur);
    // Pretends that the player has meanwhile sat down elsewhere. Had the guests' talk lowered the
    // flag at its end, as the player's own talk does, the check after it would fail.
    mover.StopCor();
    mover.UseFur = true;
    runUntil([&] { return rosa.NPCEmotioNum == 97; });
    runUntil([&] { return rosa.NPCEmotioNum == -1; });
    EXPECT_TRUE(mover.UseFur);
    EXPECT_TRUE(threadWith(Friend::Timo).Lovedata.empty());
}

TEST_F(FurnitureTalkTest, ASweetheartGrowsFonderUnlessThePlayerIsCalledAway) {
    UseCheck& timo = guest(Friend::Timo);
    saved().NPCInfodata.NPCLove[Friend::Timo] = true;
    talk(*mover._MyUse, timo);
    EXPECT_TRUE(mover.UseFur);
    runUntil([&] { return !mover.UseFur; });
    EXPECT_EQ(threadWith(Friend::Timo).Love, 1);

    talk(*mover._MyUse, timo);
    run(2);
    // Calls the player away two seconds into the talk and raises the flag for something else. In
    // the 15 seconds that follow, the broken-off talk may neither lower it nor add to the love of
    // 1 from the first talk.
    mover.StopCor();
    mover.UseFur = true;
    run(15);
    EXPECT_TRUE(mover.UseFur);
    EXPECT_EQ(threadWith(Friend::Timo).Love, 1);
}

TEST_F(FurnitureTalkTest, TheRoommateComesOnceAndNeedsNoFavouriteDish) {
    saved().Characterdata.Roommate = Friend::Hugo;
    TextSetting::MessageInfo[Friend::Hugo].LoveFood.clear();
    hub().guests->RoommateFigureGet();
    const Ref<RoommateNPC> first = hub().RoommateList;
    // A second call must find the roommate who is there already. Two minutes then pass to show
    // that somebody without a favourite dish leaves the food as it was.
    hub().guests->RoommateFigureGet();
    EXPECT_EQ(hub().RoommateList, first);
    const auto fridge = saved().Characterdata.FoodInfo;
    run(120);
    EXPECT_EQ(saved().Characterdata.FoodInfo, fridge);
}

}  // namespace
