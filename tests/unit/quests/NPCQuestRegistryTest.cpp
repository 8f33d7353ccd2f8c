/*
 * Follows a townsperson's quest from activation through saving and loading into a second registry,
 * then sends ids that the registry does not know. Errors are counted through a log listener, as
 * the bad calls are meant to complain without changing anything.
 */
#include "quests/village/NPCQuestRegistry.h"

#include "GameTest.h"
#include "engine/base/Log.h"

using NPCQuestRegistryTest = GameTest;

TEST_F(NPCQuestRegistryTest, ATownspersonHasOneQuestUntilItIsReset) {
    int errors = 0;
    // The handle is kept in a variable so that the listener stays in place for the whole test.
    const auto listener = hearLog([&](LogLevel level, auto) { errors += level == LogLevel::Error; });
    NPCQuestRegistry registry;
    registry.ActivateQuestForNPC(0);
    registry.ActivateQuestForNPC(1);
    const int drawn = registry.GetQuestForNPC(1);
    EXPECT_TRUE(drawn >= 0 && drawn <= 2) << drawn;
    // Activating again must not draw a new quest while one is running.
    for (int again = 0; again < 10; ++again) registry.ActivateQuestForNPC(1);
    EXPECT_EQ(registry.GetQuestForNPC(1), drawn);
    registry.ResetQuestForNPC(0);
    registry.SaveQuestData();

    NPCQuestRegistry later;
    later.LoadQuestData();
    // The reset townsperson keeps the place in the list with -1 and false, so the index of the
    // next one does not shift.
    EXPECT_EQ(later.NPCQuest, (std::vector{-1, drawn}));
    EXPECT_EQ(later.NPCQuestActive, (std::vector{false, true}));

    EXPECT_EQ(errors, 0);
    for (const int stranger : {-1, 3}) {
        later.ActivateQuestForNPC(stranger);
        later.ResetQuestForNPC(stranger);
        EXPECT_EQ(later.GetQuestForNPC(stranger), -1);
    }
    // Two strangers times three calls, with one error for each; the size below shows that they did
    // not enlarge the list.
    EXPECT_EQ(errors, 6);
    EXPECT_EQ(later.NPCQuest.size(), 2u);
}
