/*
 * Drives the hub's message threads through a question, gifts, an invitation and fondness between
 * two townspeople, then reads back the line numbers that each thread gathered. The threads live in
 * the shared MessageDataDic, so a test makes a thread before it reads one and later calls build on
 * what earlier calls left there. The last test needs no hub, as it only asks static functions
 * which word fits a score.
 */
#include "GameTest.h"
#include "data/records/MessageData.h"
#include "data/records/NpcloveData.h"
#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Things.h"
#include "phone/messages/Messages.h"

namespace {

using Lines = std::vector<int>;

struct MessageThreadsTest : GameTest {
    Messages& messages = *hub().messages;

    // The result of find is dereferenced unchecked, so MakeMessage must have made the thread for
    // this npc before thread or lines is called.
    static MessageData& thread(int npc) { return *MessageList::MessageDataDic.find(npc); }
    static Lines lines(int npc) {
        Lines all;
        for (const TxtData& line : thread(npc).Txtdata) all.push_back(line.Txtnum);
        return all;
    }
};

TEST_F(MessageThreadsTest, AQuestionComesOnceAndWaitsUntilTheLastIsRead) {
    // Set before the thread exists, because the new thread is expected to begin with this saved
    // value as its Love.
    saved().NPCInfodata.NPCLove2[Friend::Lila] = 40;
    messages.MakeMessage(Friend::Lila, 3);
    const Lines first{76, 68, 15, 71, 72, 73};
    EXPECT_EQ(lines(Friend::Lila), first);
    EXPECT_EQ(thread(Friend::Lila).Love, 40);

    // The thread is still unread here, so this call adds nothing. Once Check and Quest[3] are set,
    // asking question 3 again adds nothing either, which is why the lines still equal first and
    // MessageEX stays at 1.
    messages.MakeMessage(Friend::Lila, 0);
    thread(Friend::Lila).Check = thread(Friend::Lila).Quest[3] = true;
    messages.MakeMessage(Friend::Lila, 3);
    EXPECT_EQ(lines(Friend::Lila), first);
    EXPECT_EQ(saved().Questdata.MessageEX, 1);

    // Now that the thread was marked as read, the same call does add a line, 26, and Check falls
    // back to false because there is something new to read.
    messages.MakeMessage(Friend::Lila, 0);
    EXPECT_EQ(lines(Friend::Lila).back(), 26);
    EXPECT_FALSE(thread(Friend::Lila).Check);
    EXPECT_EQ(thread(Friend::Lila).Time, 2);
}

TEST_F(MessageThreadsTest, WhatThePlayerWritesStandsUnderItsDate) {
    // A gift does not start a thread: without an earlier message the dictionary stays empty.
    messages.MakeGiftMessage(Friend::Nora, 0, Item::LovePotion, Messages::Gift::Potion);
    EXPECT_TRUE(MessageList::MessageDataDic.empty());

    messages.MakeMessage(Friend::Nora, 0);
    // Indexing alone creates the two potion records; no value has to be assigned.
    PotionList::PotionDataDic[Item::LovePotion];
    PotionList::PotionDataDic[Item::EpicLovePotion];
    messages.MakeGiftMessage(Friend::Nora, 0, Item::SuperLovePotion, Messages::Gift::Potion);
    EXPECT_EQ(thread(Friend::Nora).Love, 30);
    messages.MakeGiftMessage(Friend::Nora, 1, 48, Messages::Gift::Costume);
    EXPECT_EQ(thread(Friend::Nora).Love, 51);
    // Index is the place of the gift's line in the thread, counted from zero: in 76, 169, 76, 81,
    // 81 the costume is the second 81, at 4.
    EXPECT_EQ(thread(Friend::Nora).Giftdata.back().Index, 4);
    EXPECT_TRUE(saved().NPCInfodata.TodayGift[Friend::Nora]);

    // The next day begins, so 76 is expected once more before 84 and 689, while the two gifts of
    // the day before share a single 76.
    ++saved().Characterdata.isDay;
    thread(Friend::Nora).Love = 500;
    messages.MakeInviteMessage(Friend::Nora);
    messages.MakeRoommateMessage(Friend::Nora);
    EXPECT_EQ(lines(Friend::Nora), (Lines{76, 169, 76, 81, 81, 76, 84, 689}));
    EXPECT_TRUE(thread(Friend::Nora).Invite);
}

TEST_F(MessageThreadsTest, TheBestRingIsNeverRefused) {
    messages.MakeMessage(Friend::Timo, 0);
    messages.MakeGiftMessage(Friend::Timo, 0, Item::StarRing, Messages::Gift::Ring);
    EXPECT_TRUE(thread(Friend::Timo).Giftdata.back().Suc);
    // The accepted ring earns 111 and 112 at once but must not earn 113.
    EXPECT_TRUE(earned(111) && earned(112) && !earned(113));
    EXPECT_TRUE(NpcloveList::NpcloveDataDic.contains(Friend::Timo));
}

TEST_F(MessageThreadsTest, FriendsGrowFondOfEachOtherInOneDirection) {
    for (int npc : {Friend::Nora, Friend::Timo}) messages.MakeMessage(npc, 0);
    messages.MakeLove(Friend::Nora, Friend::Timo);
    PotionList::PotionDataDic[Item::SuperLovePotion];
    // Both calls together leave one entry for the pair, with relLove at 12, and the other person's
    // Lovedata stays empty because fondness is kept on the side that feels it.
    messages.MakeLove(Friend::Nora, Friend::Timo);
    EXPECT_EQ(thread(Friend::Nora).Lovedata.size(), 1);
    EXPECT_EQ(thread(Friend::Nora).Lovedata[0].relLove, 12);
    EXPECT_TRUE(thread(Friend::Timo).Lovedata.empty());
}

TEST(Relations, EachFeelingHasItsWord) {
    // The pairs sit on the edges of the ranges: 99 gives 113 and 100 gives 111, and 400 gives 103
    // while 401 gives 99.
    for (auto [score, word] : {std::pair{99, 113}, {100, 111}, {400, 103}, {401, 99}, {500, 100}})
        EXPECT_EQ(Messages::GetLoveText(score), word);
    for (auto [score, word] : {std::pair{0, 102}, {1, 113}, {401, 108}})
        EXPECT_EQ(Messages::GetLoveText_notFirend(score), word);
    // Each row holds affinity, affection and the expected word. Both numbers matter: with affinity
    // 500, affection 500 gives 100, 400 gives 107 and 0 gives 98.
    const std::array<int, 3> cases[]{{-1, 1, 112}, {-1, 0, 102},  {500, 500, 100}, {500, 400, 107},
                                     {500, 0, 98}, {450, 0, 99},  {0, 500, 104},   {0, 400, 103},
                                     {99, 0, 113}, {100, 0, 107}, {300, 300, 111}, {450, 300, 113}};
    for (auto [affinity, affection, word] : cases) EXPECT_EQ(Messages::GetRelationText(affinity, affection), word);
}

}  // namespace
