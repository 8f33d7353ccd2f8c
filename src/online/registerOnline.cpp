#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "online/AdManager.h"
#include "online/CloudManager.h"
#include "online/RankingManager.h"

void prepareOnline(ControllCenter& hub) { hub._admanager = hub.manager<AdManager>(); }

void registerOnline(ControllCenter& hub) {
    hub.cloud = hub.manager<CloudManager>();
    hub.ranking = hub.manager<RankingManager>();
}
