#include "economy/MoneyControll.h"
#include "economy/Pantry.h"
#include "economy/cells/Purse.h"
#include "economy/cells/SellObj.h"
#include "economy/choosers/Choosers.h"
#include "economy/counters/Counters.h"
#include "economy/malls/Malls.h"
#include "economy/purchases/PlainPurchases.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/ItemAcquireFx.h"
#include "economy/rewards/ItemGet.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/GetPanel.h"

void prepareEconomy(ControllCenter& hub) {
    templates().component<ItemGet, PurchaseDialog>();
    hub.IG_ = templates().create("economy/reward", layer("results")).get<ItemGet>();
    hub.purchase = templates().create("economy/purchase", layer("dialogs")).get<PurchaseDialog>();
    templates().component<SellObj, Purse>();
    prepareCounters(hub);
}

void registerEconomy(ControllCenter& hub) {
    hub.MoneyCont = hub.manager<MoneyControll>();
    hub.pantry = hub.manager<Pantry>();
    hub.flyingIcons = hub.manager<ItemAcquireFx>();
    addTownCounters(hub);
    addTownPurchases(hub);
    addMemoryCounter(hub);
    addGateCounters(hub);
    addItemMall(hub);
    addCostumeMall(hub);
    addStarExchange(hub);
    addFreeRewards(hub);
    addPlainPurchases(*hub.purchase);
    addBagChoosers(*hub._getpanel);
    addTicketChoosers(*hub._getpanel, *hub.purchase);
    hub.backKey->states.add(BackKey::Reward, [&hub] { hub.IG_->Btn_OK(); });
    hub.backKey->states.add(BackKey::Purchase, [&hub] { hub.purchase->Open_NomalPurchase(); });
    hub.backKey->states.add(BackKey::Chooser, [&hub] { hub._getpanel->Btn_Exit(); });
}
