/*
 * Connects the online features to the hub. prepareOnline supplies only the ad manager;
 * registerOnline creates the cloud and ranking managers, then makes the components known to the
 * templates and adds the phone app, the coupon input and the notices. The hub's phone, input and
 * notice objects must exist before registerOnline, which uses them directly.
 */
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "online/AdManager.h"
#include "online/account/AccountDeletion.h"
#include "online/account/AccountPanel.h"
#include "online/account/CloudCopy.h"
#include "online/account/CloudManager.h"
#include "online/codes/Coupons.h"
#include "online/ranking/Park_10002.h"
#include "online/ranking/RankingControll.h"
#include "online/ranking/RankingManager.h"
#include "online/ranking/RankingObj.h"
#include "online/ranking/RankingRows.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/InputControll.h"

void prepareOnline(ControllCenter& hub) { hub._admanager = hub.manager<AdManager>(); }

void registerOnline(ControllCenter& hub) {
    hub.cloud = hub.manager<CloudManager>();
    hub.ranking = hub.manager<RankingManager>();
    templates().component<AccountPanel, RankingControll, RankingObj, RankingRows, Park_10002>();
    hub.PC_->apps.add(PhoneApp::Ranking, {"online/ranking"});
    // Whatever is typed into a coupon input goes to redeemCode.
    hub.InputCont->kinds.add(InputControll::Coupon, {.take = redeemCode, .anyLength = true});
    addCloudNotices(*hub.notice);
    addDeletionNotices(*hub.notice);
}
