#include "endings/EndingRank.h"
#include "endings/OTLWindow.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/Stage.h"
#include "ui/TrsBG.h"

void registerEndings(ControllCenter& hub) {
    hub.Ending_ = hub.manager<EndingRank>();
    hub.OTL_ = hub.manager<OTLWindow>();

    hub.stage->after({{1, 1}, {2, 2}, {3, 4}, {22, 6}, {23, 7}, {24, 8}, {25, 9}}, hub.Ending_,
                     &EndingRank::GraduationSetting);
    hub.stage->after(52, [&hub] {
        constexpr int ending = 12;
        hub._trsBG->TrsBGFirstSetting(ending);
        hub.Ending_->GoRegScreen();
    });
}
