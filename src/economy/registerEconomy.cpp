#include "economy/DressMallSetting.h"
#include "economy/ItemAcquireFx.h"
#include "economy/ItemEnhance.h"
#include "economy/ItemGet.h"
#include "economy/MoneyControll.h"
#include "economy/Pantry.h"
#include "economy/PurchaseDialog.h"
#include "economy/SanginControll.h"
#include "economy/ShopZones.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void prepareEconomy(ControllCenter& hub) {
    hub.IG_ = hub.emptyWindow<ItemGet>();
    hub.purchase = hub.manager<PurchaseDialog>();
    hub._sangin = hub.manager<SanginControll>();
}

void registerEconomy(ControllCenter& hub) {
    hub.MoneyCont = hub.manager<MoneyControll>();
    hub.pantry = hub.manager<Pantry>();
    hub.flyingIcons = hub.manager<ItemAcquireFx>();
    hub.dressMall = hub.manager<DressMallSetting>();
    hub.itemEnhance = hub.manager<ItemEnhance>();
    addShopZones(*hub.MM);
}
