#include "endings/EndingRank.h"
#include "endings/OTLWindow.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/scenes/Stage.h"

void registerEndings(ControllCenter& hub) {
    hub.Ending_ = hub.manager<EndingRank>();
    hub.OTL_ = hub.manager<OTLWindow>();

    hub.stage->after({{1, 1}, {2, 2}, {3, 4}, {22, 6}, {23, 7}, {24, 8}, {25, 9}},
                     [&hub](int step) { return hub.Ending_->GraduationSetting(step); });
}
