#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "jobs/AlbaControll.h"
#include "jobs/AlbaControll2.h"

void registerJobs(ControllCenter& hub) {
    hub.Alba_ = hub.manager<AlbaControll>();
    hub.Alba2_ = hub.manager<AlbaControll2>();
}
