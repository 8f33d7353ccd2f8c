/*
 * Visits the workplaces in a tall, a wide and a 4:3 window and checks that no standing spot lies
 * behind the work card.
 */
#include "GameTest.h"
#include "engine/drawing/Camera.h"
#include "hub/ControllCenter.h"
#include "jobs/Job.h"
#include "jobs/workplace/StoreControll.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

using WorkplacesTest = GameTest;

// Their stars are there to be tapped.
TEST_F(WorkplacesTest, NobodyAtWorkStandsBehindTheCard) {
    hub().MM->HouseFirstSetting();
    const Object& card = *hub().UI_Bot_AlbaBar;
    for (const Vec2 window : {Vec2{1080, 1920}, Vec2{1920, 1080}, Vec2{1536, 1152}}) {
        app->resize(window);
        for (int job = 0; job < Job::count; ++job) {
            if (job == Job::Library) continue;
            // The routine brings up the store of this job as _NowStore, which is read below, so it
            // gets two seconds first.
            hub().MM->object().start(hub().MM->Cor_AlbaCheck(job));
            run(2);
            HeadUp::work.show();
            run(0.1);
            const Vec2 reach = card.get<Box>().size() / 2;
            for (const char* role : {"MyPos", "WithNPCPos", "SPNPC_StartPos", "DummyNPC"})
                for (const Vec2 feet : hub().MM->_NowStore->object().get<Place>().spots(role)) {
                    // Seen from the card's centre, a spot is hidden only if both distances are
                    // within half its size. With a reach of 400 by 150, a spot at (390, -200) is
                    // free.
                    const Vec2 away = card.toWorld().undo(feet);
                    EXPECT_FALSE(std::abs(away.x) < reach.x && std::abs(away.y) < reach.y)
                        << "job " << job << ", " << role << ", in a window " << window.x << " wide";
                }
            hub().MM->_NowStore->object().hide();
        }
    }
}

}  // namespace
