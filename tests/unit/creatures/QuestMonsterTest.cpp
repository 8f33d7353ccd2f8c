/*
 * Lets the player meet the visitor of December and that of January, which come from the same
 * template and differ by the month. Each has its own counter in the quest data.
 */
#include "GameTest.h"
#include "data/save/DataManager.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Collider.h"
#include "life/work/TimedWork.h"

namespace {

struct QuestMonsterTest : GameTest {};

TEST_F(QuestMonsterTest, SantaRunsTheNewYearsGuestLingersAndEachCountsOnce) {
    Object& player = layer("world").add("Somebody");
    player.tag = "Player";
    player.add<Collider>().carried = true;
    for (auto [month, counter] :
         {std::pair{12, &QuestData::Event_CreatrueEx_12}, {1, &QuestData::Event_CreatrueEx_1}}) {
        TimedWork::realMonth = month;
        // Far from the visitor, so that whatever it does in the first second is not caused by a
        // touch.
        player.setPosition({30, 22});
        Object& visitor = templates().create("creatures/isMonSanta", layer("world"));
        const Vec2 start{-10, 10};
        visitor.setPosition(start);
        visitor.show();
        run(1);
        EXPECT_EQ(visitor.position() != start, month == 12);
        // Touch, step away, touch again: the second meeting must not count.
        for (float aside : {0.f, 5.f, 0.f}) {
            player.setPosition(visitor.position() + Vec2{aside, 0});
            run(0.2);
        }
        EXPECT_EQ(saved().Questdata.*counter, 1) << month;
        EXPECT_EQ(visitor.shown(), month == 1);
        run(2);
        EXPECT_FALSE(visitor.shown());
    }
    // The month is static and would otherwise reach into later tests.
    TimedWork::realMonth = 0;
}

}  // namespace
