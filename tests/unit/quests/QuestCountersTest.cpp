/*
 * Feeds events and saved values into the quest counters and checks the totals, the dots that call
 * for a claim and whether a villager's request counts as fulfilled. The counters live in the saved
 * quest data, which the dots read directly, so a test may set a value there instead of playing up
 * to it. Villagers' requests are judged by the bag as well as by their record.
 */
#include "GameTest.h"
#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "engine/ui/Canvas.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Things.h"
#include "quests/Collections.h"
#include "quests/Quests.h"
#include "quests/VillagerRequests.h"

namespace {

struct QuestCountersTest : GameTest {
    QuestData& quests = saved().Questdata;
};

TEST_F(QuestCountersTest, TheMonthCountsOnWhenTheDayIsDone) {
    const Object& dot = *layer("hud").find("icon_QuestCheck");
    guide().on(Event::WorkEnded, 40);
    guide().on(Event::SkillTrained, 3);
    // One work of 40 is short of the daily 50, so the dot is still hidden; the second one brings
    // it.
    EXPECT_FALSE(dot.shownSelf());
    guide().on(Event::WorkEnded, 40);
    EXPECT_TRUE(dot.shownSelf());
    guide().on(Event::RunEnded);
    // The daily count stops at 50 although 40 + 40 were worked, while the monthly one goes on to
    // 80. The training counts once, whatever its value of 3.
    EXPECT_EQ(quests.Save_TodayQ, (decltype(quests.Save_TodayQ){0, 50, 1}));
    EXPECT_EQ(quests.Save_SpacialQ, (std::vector<float>{80, 0, 0, 1, 1, 1, 0}));
}

TEST_F(QuestCountersTest, DotsShowWhatCanBeClaimed) {
    const struct {
        // Each row changes fresh quest data through a plain function and names the dots expected
        // in the main and the side window.
        void (*prepare)(QuestData&);
        QuestDots main, side;
    } cases[]{
        {[](QuestData& q) { q.Save_TodayQ.fill(50), q.Save_TodayQ_Fin.fill(true); }, {true}, {}},
        {[](QuestData& q) { q.Save_SpacialQ[3] = 10'000; }, {false, true}, {}},
        {[](QuestData& q) { q.Save_SpacialQ[4] = 3, q.Save_SpacialQ[6] = 180'000; }, {}, {true}},
        {[](QuestData& q) { q.TotalGoal_Event = 70; }, {false, true}, {}},
        {[](QuestData& q) { q.TotalGoal_Event = 71, q.TotalGoal_Cos = 0; }, {}, {}},
        {[](QuestData& q) { q.QpetLove[2] = 100; }, {}, {false, false, true}},
        {[](QuestData& q) { q.NPCQuest[Friend::Elio] = 0; }, {}, {false, false, true}},
        {[](QuestData& q) { q.NPCQuest[Friend::Elio] = 1, q.QpetLove[2] = 99; }, {}, {}},
    };
    saved().Albumdata.OTL.resize(100);
    const int atFirst = GetTotalItem();
    addItem(64);
    addItem(Item::PayPotion, 20);
    addItem(Item::Wood, 3);
    EXPECT_EQ(GetTotalCretureEX(), 1);
    // Only the one piece of item 64 and the three of wood raise the total; the 20 pay potions are
    // left out.
    EXPECT_EQ(GetTotalItem(), atFirst + 1 + 3);
    for (int row = 0; const auto& [prepare, main, side] : cases) {
        // Clears what the row before has set, so that its dots cannot leak into this one.
        quests = {};
        quests.TotalGoal_Event = 0;
        prepare(quests);
        EXPECT_EQ(mainQuestDots(), main) << row;
        EXPECT_EQ(sideQuestDots(), side) << row++;
    }
}

TEST_F(QuestCountersTest, VillagersAskInTheirMonthAndLookIntoTheBag) {
    std::vector<int> inApril;
    for (int villager = 0; villager <= 21; ++villager)
        if (asksInMonth(villager, 4)) inApril.push_back(villager);
    EXPECT_EQ(inApril, (std::vector{0, 1, 2, 3, 4, 13}));
    EXPECT_FALSE(asksInMonth(21, 12));

    // Ex is far above any need, yet the request is not cleared until the bag holds enough, so the
    // stored number does not decide.
    InstNPCList::InstNPCDataDic[5] = {.QNum = 1, .Accept = true, .Ex = 9999};
    // One piece short of what request 1 of villager 5 asks for; the next piece tips it.
    addItem(Item::BlueMushroom, TextSetting::Txt_QQInstNPC_DoneEX[5][1] - 1);
    EXPECT_FALSE(HasClearedInstNpcQuest());
    addItem(Item::BlueMushroom);
    EXPECT_TRUE(HasClearedInstNpcQuest());
    // Requests are numbered 0 to 2, so at 3 there is none left to clear, whatever the bag holds.
    InstNPCList::InstNPCDataDic[5].QNum = 3;
    EXPECT_FALSE(HasClearedInstNpcQuest());
}

}  // namespace
