/*
 * Joins the jobs to the hub: it registers the components, creates the shift bar, the manager and
 * the job window, and ties the shift's result, the back key and the two offers to their methods.
 * The handlers hold the hub by reference and look up Alba_ or Alba2_ only when they run, so the
 * hub has to outlive them.
 */
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "jobs/AlbaControll.h"
#include "jobs/Job.h"
#include "jobs/list/AlbaControll2.h"
#include "jobs/list/JobDetail.h"
#include "jobs/list/ObjAlba.h"
#include "jobs/workplace/StoreControll.h"
#include "life/work/FriendshipBar.h"
#include "life/work/WorkBoosts.h"
#include "npc/DummyControll.h"
#include "online/AdManager.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "world/travel/MapManager.h"

void registerJobs(ControllCenter& hub) {
    templates().component<FriendshipBar, WorkBoosts, DummyControll, ObjAlba, JobDetail, AlbaControll2>();
    hub.UI_Bot_AlbaBar = templates().create("jobs/shift-bar", layer("hud"));
    hub.Alba_ = hub.manager<AlbaControll>();
    hub.Alba2_ = templates().create("jobs/job-list", layer("windows")).get<AlbaControll2>();

    hub.Panel_Result->kinds.add(ResultKind::Shift, [&hub] { hub.Alba_->AlbaFinish(); });
    hub.backKey->states.add(BackKey::JobDetail, [&hub] { hub.Alba2_->Back_Second(); });
    hub._admanager->kinds.add(AdKind::SponsorMoney, [&hub] { hub.Alba2_->AdsAlbaReward(); });
    hub._admanager->kinds.add(AdKind::SponsorGems, [&hub] { hub.Alba2_->AdsAlbaReward_gem(); });
    addWorkBoosts(*hub._admanager);
    // The places run from Job/Job0 to Job/Job13, so their names have to follow the numbers in Job.
    for (int job = 0; job < Job::count; ++job)
        hub.MM->behaviour("Job/Job" + std::to_string(job), &MapManager::_NowStore, job);
}
