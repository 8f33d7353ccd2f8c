#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "online/AdManager.h"
#include "online/account/AccountDeletion.h"
#include "online/account/AccountPanel.h"
#include "online/account/CloudCopy.h"
#include "online/account/CloudManager.h"
#include "online/ranking/RankingManager.h"

void prepareOnline(ControllCenter& hub) { hub._admanager = hub.manager<AdManager>(); }

void registerOnline(ControllCenter& hub) {
    hub.cloud = hub.manager<CloudManager>();
    hub.ranking = hub.manager<RankingManager>();
    templates().component<AccountPanel>();
    addCloudNotices(*hub.notice);
    addDeletionNotices(*hub.notice);
}
