/*
 * Checks the rules of jobs on the save data: levels and wages, announcing and owning jobs, and
 * what a finished shift counts for. The last two tests place an extra from a template in the world
 * and look at how it walks, fades and dresses. Save data is set up first, then a rule is called,
 * and the same data is read again.
 */
#include "jobs/JobRules.h"

#include "GameTest.h"
#include "data/records/InstNPCData.h"
#include "data/save/DataManager.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/floor/Cards.h"
#include "jobs/Job.h"
#include "npc/DummyControll.h"

namespace {

using JobRulesTest = GameTest;

TEST_F(JobRulesTest, LevelsTakeLongerAndTheWageOutlastsARestart) {
    AlbaData& jobs = saved().Albadata;
    AlbaLVCheck(jobs, Job::Cafe, 310);
    // Levels use up 300 of the 310 points and 10 remain, while RegEx keeps the whole sum.
    EXPECT_EQ(std::tuple(jobs.LV[0], jobs.EXP[0], jobs.RegEx[0], jobs.Wage[0]), std::tuple(3, 10.f, 310, 12'000));
    // jobs refers into the save data, so loading must fill the same object for the next line to
    // see the loaded wage.
    loadSavedGame();
    EXPECT_EQ(jobs.Wage[0], 12'000);

    jobs.EXP_other[0] = 99;
    OtherAlbaLVCheck(jobs, 0, 1);
    EXPECT_EQ(std::tuple(jobs.LV_other[0], jobs.EXP_other[0], jobs.Wage_other[0]), std::tuple(2, 0.f, 200'000));
}

TEST_F(JobRulesTest, JobsAreAnnouncedInTheirOrderAndOwnedOnce) {
    AlbaData& jobs = saved().Albadata;
    saved().Skilldata.S_Power = 5000;
    saved().Skilldata.S_Study = 50;
    saved().Albumdata.Ending = {19, 16};
    NewAlbaCheckFirst();
    // The second check must not announce the same jobs again.
    NewAlbaCheckFirst();
    EXPECT_EQ(jobs.NowGetAlba, (std::vector{12, 13, 9, 10, 5}));
    // Job 12 now waits twice. Taking both announcements must still leave it once in the order
    // below.
    jobs.NowGetAlba.push_back(12);
    while (!jobs.NowGetAlba.empty()) takeAnnouncedJob();
    EXPECT_EQ(lockedJobs(), (std::vector{1, 2, 4, 7, 8}));

    saved().Settingdata.SortAlba_Kind = 1;
    EXPECT_EQ(jobsInOrder(), (std::vector{3, 6, 0, 12, 9, 13, 10, 5}));  // ties are turned round as well
}

TEST_F(JobRulesTest, AShiftCountsForCardsAndForTheVillagerWhoAskedForIt) {
    // The counters start high so that three shifts are enough for cards 127 and 26, while 124
    // stays out of reach.
    saved().Albadata.Cafe_fail = 1499;
    saved().Albumdata.OTL_AlbaEx = 2464;
    InstNPCData& request = InstNPCList::InstNPCDataDic[14];
    request.Accept = true;
    request.QNum = 2;
    for (int job : {Job::Cafe, Job::Cafe, Job::CornerShop}) bookShift(job, 2, 10);
    EXPECT_EQ(saved().Albadata.Cafe_fail, 1509);
    EXPECT_TRUE(earned(127));
    EXPECT_TRUE(earned(26));
    EXPECT_FALSE(earned(124));
    EXPECT_EQ(request.Ex, 24);
}

TEST_F(JobRulesTest, AnExtraThatIsWalledInWaitsAndOneThatFadesIsGone) {
    auto& extra = templates().create("figures/DummyControll", layer("world")).get<DummyControll>();
    extra._StopNPC = false;
    extra._Automove = true;
    // From this cell there is no way to go, so the walker must still stand on it after 11 seconds
    // of trying.
    extra.startPos = {100, 100};
    extra.object().show();
    run(11);
    EXPECT_EQ(extra.walker->cell(), extra.startPos);
    extra.object().start(extra.FadeOutRoutine());
    run(1.1);
    EXPECT_FALSE(extra.object().shown());
}

TEST_F(JobRulesTest, BuildersAndMascotsLookAlikeWhateverTheDiceSay) {
    using enum DummyControll::Generation;
    auto& extra = templates().create("figures/DummyControll", layer("world")).get<DummyControll>();
    extra.object().show();
    for (const auto& [crowd, look] : {std::pair{Builder, Look{36, 27, 25}}, {Mascot, Look{36, 114, 25}}}) {
        extra.generation = crowd;
        // One draw could match by luck, so the look is set six times for each crowd. Builders and
        // mascots differ in the middle number alone.
        for (int hour = 0; hour < 6; ++hour) {
            extra.DummyFirstSetting();
            EXPECT_EQ(extra.worn(), look);
        }
    }
    run(0.1);  // and there are pictures of it
}

}  // namespace
