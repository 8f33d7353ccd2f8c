/*
 * Plays the quest cards through: villagers' requests, a stray's card, daily cards, first steps and
 * the goals. A card is a snapshot built from the saved data, so the tests change the save, fetch
 * the cards anew and then claim them or compare their words. Claims write their rewards into the
 * same save, where the tests read them back.
 */
#include "GameTest.h"
#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/rewards/ItemGet.h"
#include "hub/Guide.h"
#include "hub/floor/Bag.h"
#include "quests/VillagerRequests.h"
#include "quests/tabs/CollectQuest.h"
#include "quests/tabs/DailyQuests.h"
#include "quests/tabs/TutorialQ.h"
#include "quests/village/RequestCards.h"
#include "quests/village/VillageCards.h"

namespace {

struct QuestCardsTest : GameTest {
    QuestData& quests = saved().Questdata;
};

// The picture on the bar is the table's, and what is counted and taken is the code's: they have to agree.
TEST_F(QuestCardsTest, EveryRequestTakesJustWhatItShows) {
    for (int villager : {1, 2, 5, 6, 7, 8, 9, 10, 13, 16, 18, 19, 20})
        for (int request = 0; request < 3; ++request) {
            SCOPED_TRACE(testing::Message() << villager << " " << request);
            acceptRequest(villager);
            // Read after accepting, because the accepted card tells which goods are wanted, how
            // many are there already and how many are needed.
            const Progress asked = acceptedCard(villager).progress.value();
            // The condition includes the goal, so one piece more than needed is added: from 0
            // towards 5 it runs six times. The spare piece shows that handing in takes the goal
            // and not the whole stock.
            for (auto held = asked.done; held <= asked.goal; ++held) {
                if (asked.goods->family == "ItemSprite") addItem(asked.goods->number);
                else if (asked.goods->family == "FoodSprite") addFood(asked.goods->number);
                else ++saved().Goodsdata.Ticket_Cos;
            }
            // Counted before handing in, to compare what is left with held minus the goal.
            const int held = GetInstNpcCurrentEX(villager, request, 0);
            EXPECT_TRUE(HasClearedInstNpcQuest());
            handInRequest(villager);
            EXPECT_EQ(GetInstNpcCurrentEX(villager, request, 0), held - asked.goal);
            EXPECT_EQ(InstNPCList::InstNPCDataDic[villager].QNum, request + 1);
        }
    // After three requests from each villager in the list, nobody has anything left to offer.
    EXPECT_TRUE(offeredVillagers().empty());
    EXPECT_TRUE(villageCards().empty());
}

TEST_F(QuestCardsTest, AStrayTellsMoreAsItsLoveGrows) {
    // Each row sits at a border: the name appears at 30 and the gift at 60, while the sentence
    // changes on its own steps, such as 629 for both 29 and 30.
    const struct {
        int love, sentence;
        bool name, gift;
    } cases[]{{19, 628, false, false}, {29, 629, false, false}, {30, 629, true, false},
              {59, 630, true, false},  {60, 631, true, true},   {120, 632, true, true}};
    for (const auto& [love, sentence, name, gift] : cases) {
        quests.QpetLove[2] = love;
        // The card is built again for each love value, as an earlier one would keep its old words.
        const QuestCard card = villageCards().at(0);
        EXPECT_EQ(card.note, T::S(sentence)) << love;
        EXPECT_EQ(card.title != "???", name) << love;
        EXPECT_EQ(card.reward != "???", gift) << love;
    }
}

TEST_F(QuestCardsTest, TheTicketsForAllSevenAreBookedWhileALessonTalks) {
    // The listener takes the reward event over, as a lesson would. The tickets must be in the save
    // all the same, although the item window does not open.
    guide().listen(hub(), [](Event event, int) { return event == Event::DailyQuestsRewarded; });
    dailyCards().front().claim(hub().object());
    run(0.1);
    EXPECT_TRUE(quests.Save_AllQ_Fin);
    EXPECT_EQ(saved().Goodsdata.Ticket_Cos, 6);
    EXPECT_FALSE(hub().IG_->object().shown());
}

TEST_F(QuestCardsTest, EveryFirstStepHasItsWords) {
    for (int steps = 0; !firstStepsDone(); ++steps) {
        // Stops the test if a claim does not lead on to the next step, which would otherwise loop
        // forever.
        ASSERT_LT(steps, 25);
        const QuestCard card = firstStepCards().front();
        // A brace left in the text would mean a placeholder that was not filled in.
        EXPECT_EQ(card.note.find('{'), std::string::npos) << card.note;
        card.claim(hub().object());
    }
    // Twenty-five steps in two sizes of reward: 17 times 10 and 8 times 300 make 2570.
    EXPECT_EQ(saved().Goodsdata.Me_isGem, 17 * 10 + 8 * 300);
}

TEST_F(QuestCardsTest, TheArenaGoalEndsAtTwentyMillion) {
    // Score and goal both stand at the top value, so the card is ready to claim while goalWaits
    // still says no.
    saved().Characterdata.UFOArean = quests.TotalGoal_Arenascore = 20'000'000;
    const QuestCard last = goalCards().at(5);
    EXPECT_EQ(last.state, QuestCard::Ready);
    EXPECT_FALSE(goalWaits());
    last.claim(hub().object());
    // Claiming the last goal must not drop its card from the list.
    EXPECT_EQ(goalCards().size(), 6);
}

}  // namespace
