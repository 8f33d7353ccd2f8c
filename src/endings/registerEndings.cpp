#include "endings/EndingRank.h"
#include "endings/OTLWindow.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void registerEndings(ControllCenter& hub) {
    hub.Ending_ = hub.manager<EndingRank>();
    hub.OTL_ = hub.manager<OTLWindow>();
}
