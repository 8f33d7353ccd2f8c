#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "jobs/AlbaControll.h"
#include "jobs/AlbaControll2.h"
#include "ui/Stage.h"

void registerJobs(ControllCenter& hub) {
    hub.Alba_ = hub.manager<AlbaControll>();
    hub.Alba2_ = hub.manager<AlbaControll2>();

    hub.stage->after(34, [&hub] { return hub.Alba_->AlbaFinish1_1(); });
    hub.stage->after(190, [&hub] { hub.Alba_->MessageTutoSetting2go(); });
}
