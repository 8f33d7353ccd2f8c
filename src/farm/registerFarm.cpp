#include "farm/MergeManager.h"
#include "farm/Panel_PotionDetail.h"
#include "farm/PotionControll.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void registerFarm(ControllCenter& hub) {
    hub.merge = hub.manager<MergeManager>();
    hub._potion = hub.manager<PotionControll>();
    hub._potiondetail = hub.manager<Panel_PotionDetail>();
}
