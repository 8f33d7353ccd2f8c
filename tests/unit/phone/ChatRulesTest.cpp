/*
 * Plays conversations with friends through the phone's messages and checks the follow-up line, the
 * love gained and the effect of a ring. lastLineAfter sends a question, answers it right or wrong
 * and returns the last line of the thread. The last test needs no game and reads the fixed table
 * of love talks.
 */
#include "GameTest.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "npc/NPCLoveTalkManager.h"
#include "npc/Sweetheart.h"
#include "phone/messages/Answers.h"
#include "phone/messages/Messages.h"
#include "phone/messages/Threads.h"

namespace {

struct ChatRulesTest : GameTest {
    static int lastLineAfter(int npc, int question, bool right) {
        hub().messages->MakeMessage(npc, question);
        // Answers are numbered 0 and 1, so 1 minus the right one is the wrong one.
        answerQuestion(npc, right ? rightAnswer(npc) : 1 - rightAnswer(npc));
        return threadWith(npc).Txtdata.back().Txtnum;
    }
};

TEST_F(ChatRulesTest, PotionsOnlyAddToARightAnswer) {
    // Naming a key creates its entry, which is enough for the potion to count as owned.
    PotionList::PotionDataDic[Item::LovePotion];
    PotionList::PotionDataDic[Item::EpicLovePotion];
    lastLineAfter(Friend::Hugo, 1, true);
    EXPECT_EQ(threadWith(Friend::Hugo).Love, 120);
    lastLineAfter(Friend::Hugo, 2, false);
    // The wrong answer takes 50, and the potions neither soften nor worsen that.
    EXPECT_EQ(threadWith(Friend::Hugo).Love, 70);
}

TEST_F(ChatRulesTest, SomeFollowUpsLookAtTheSavedGame) {
    saved().FurData.HouseLV = 1;
    EXPECT_EQ(lastLineAfter(Friend::Timo, 0, true), 19);

    saved().Questdata.NPCQuest[Friend::Rosa] = 7;
    EXPECT_EQ(lastLineAfter(Friend::Rosa, 2, true), 221);
    // The follow-up reads the quest's state but mustn't change it.
    EXPECT_EQ(saved().Questdata.NPCQuest[Friend::Rosa], 7);
    EXPECT_EQ(threadsByDate(), (std::vector{Friend::Rosa, Friend::Timo}));
}

TEST_F(ChatRulesTest, ARingThatComesBackMakesNoSweetheart) {
    hub().messages->MakeMessage(Friend::Elio, 0);
    // Whether the ring is accepted is up to chance, so it is given until it comes back. Love is
    // reset each time so that an earlier success can't count as a sweetheart at the end.
    do {
        saved().NPCInfodata.NPCLove[Friend::Elio] = false;
        hub().messages->MakeGiftMessage(Friend::Elio, 0, Item::SimpleRing, Messages::Gift::Ring);
    } while (threadWith(Friend::Elio).Giftdata.back().Suc);
    EXPECT_EQ(threadWith(Friend::Elio).Txtdata.back().Txtnum, Messages::ringBackLine);
    EXPECT_FALSE(sweetheart());
    EXPECT_TRUE(earned(113));
}

TEST(LoveTalks, EachFriendKindAndTierHasFiveLines) {
    using Talks = NPCLoveTalkManager;
    using Lines = std::array<int, 5>;
    EXPECT_EQ(Talks::answers(Friend::Mika, Talks::Emotion, loveTier(900)), (Lines{407, 408, 409, 410, 411}));
    EXPECT_EQ(Talks::answers(Friend::Elio, Talks::Daily, loveTier(9000)), (Lines{1012, 1013, 1014, 1015, 1016}));
    // These numbers jump from 235 to 240, so the lines can't be worked out as a plain run.
    // Negative love falls into the lowest tier.
    EXPECT_EQ(Talks::answers(Friend::Timo, Talks::Greet, loveTier(-50)), (Lines{235, 240, 241, 242, 243}));
    EXPECT_EQ(loveTier(699), 0);
    EXPECT_EQ(loveTier(700), 1);
}

}  // namespace
