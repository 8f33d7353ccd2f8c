/*
 * Hooks the farm's windows into the hub: popups, phone apps, a zone, a kind of purchase, a notice
 * and the back key. Most entries are callbacks that run long after registerFarm() has returned.
 * They reach the windows through members of the hub, which keepIn() fills when a panel is made.
 */
#include "economy/purchases/PurchaseDialog.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "farm/alpaca/DraggableItem.h"
#include "farm/alpaca/MergeManager.h"
#include "farm/books/FishingSetting.h"
#include "farm/books/RecipeQuest.h"
#include "farm/books/RecipeQuestControll.h"
#include "farm/books/RecipeSetting.h"
#include "farm/counter/FarmCounter.h"
#include "farm/crafting/FarmCombiner.h"
#include "farm/crafting/MakePage.h"
#include "farm/crafting/Panel_PotionDetail.h"
#include "farm/crafting/PotionCombiner.h"
#include "farm/crafting/PotionControll.h"
#include "farm/fishing/FishingManager.h"
#include "farm/place/FarmPlaces.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "phone/PhoneControll.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/TrsBG.h"
#include "world/travel/MapManager.h"

namespace {

template <class Window>
auto keepIn(Ref<Window>& member) {
    // The member is held by reference and written when the window is made, so it has to outlive
    // the panel's entry. Members of the hub do; a local Ref would not.
    return [&member](Object& made) { member = made.get<Window>(); };
}

void enterKitchen(const ZoneWords& words) {
    // Comes first because opening the popup can be what makes the kitchen and sets _farmCom, which
    // the next line uses.
    openPopup(Popup::Kitchen);
    hub()._farmCom->FarmCombiFirstSetting(words.number() == 1);
}

void addWorkshops(ControllCenter& hub) {
    templates().component<MakePage, PotionCombiner, FarmCombiner>();
    hub._trsBG->panels.add(Popup::Brewing, {"farm/potion-table", keepIn(hub._potionCom)});
    hub._trsBG->panels.add(Popup::Kitchen, {"farm/kitchen", keepIn(hub._farmCom)});
    hub.MM->zones.add("kitchen", {enterKitchen});  // 0 or 1
    hub.purchase->kinds.add(PurchaseKind::SellDishes,
                            {.deed = [&hub](const Order& order) { return hub._farmCom->FoodSellFinish(order.total()); },
                             .payment = Payment::ByDeed,
                             .unit = 167});
    hub.backKey->states.add(BackKey::Workshop, [&hub] {
        // Kitchen and brewing share one state of the back key. The kitchen answers if it has been
        // made and is shown, otherwise the brewing window does. The first check is needed because
        // _farmCom is empty until the kitchen is made.
        if (hub._farmCom && hub._farmCom->object().shown()) hub._farmCom->Btn_Back();
        else hub._potionCom->Btn_Back();
    });
}

void addPotionsInUse(ControllCenter& hub) {
    templates().component<Panel_PotionDetail>();
    hub._potion = hub.manager<PotionControll>();
    hub._trsBG->panels.add(Popup::PotionDetail, {"farm/potions", keepIn(hub._potiondetail)});
    // The player may be at work.
    hub.notice->codes.add(Notice::DropPotion, {.ok = [&hub] { hub._potiondetail->Btn_DeleteSelectedPotion(); },
                                               .close = [] { sfx(Sfx::Click); },
                                               .forGood = true});
    hub.backKey->states.add(BackKey::Potions, [&hub] { hub._potiondetail->Btn_Exit(); });
}

void addFishing(ControllCenter& hub) {
    templates().component<FishingManager>();
    // Unlike the popups, this window is made at once, so the back key's callback finds it without
    // a check. Its component is made known to the templates beforehand.
    hub._fishingmanager = templates().create("farm/fishing", layer("windows")).get<FishingManager>();
    hub.backKey->states.add(BackKey::Fishing, [&hub] { hub._fishingmanager->giveUp(); });
}

void addApps(ControllCenter& hub) {
    templates().component<RecipeSetting, FishingSetting, MergeManager, DraggableItem>();
    hub.PC_->apps.add(PhoneApp::Recipes, {"farm/recipe-book"});
    hub.PC_->apps.add(PhoneApp::FishBook, {"farm/fish-book"});
    // Only the alpaca board is remembered in the hub; the two books are opened without a member of
    // their own.
    hub.PC_->apps.add(PhoneApp::AlpacaBoard, {"farm/alpaca-board", keepIn(hub.merge)});
}

}  // namespace

void registerFarm(ControllCenter& hub) {
    addFarmPlaces(hub);
    addFarmCounter(hub);
    addWorkshops(hub);
    addPotionsInUse(hub);
    addFishing(hub);
    addApps(hub);
    templates().component<RecipeQuest, RecipeQuestControll>();
}
