#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "jobs/AlbaControll.h"
#include "jobs/AlbaControll2.h"
#include "jobs/StoreControll.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"

void registerJobs(ControllCenter& hub) {
    hub.Alba_ = hub.manager<AlbaControll>();
    hub.Alba2_ = hub.emptyWindow<AlbaControll2>();

    hub.stage->after(34, [&hub] { return hub.Alba_->AlbaFinish1_1(); });
    hub.stage->after(190, [&hub] { hub.Alba_->MessageTutoSetting2go(); });
    for (int job = 0; job < 14; ++job) hub.MM->behaviour("Job/Job" + std::to_string(job), &MapManager::_NowStore);
}
