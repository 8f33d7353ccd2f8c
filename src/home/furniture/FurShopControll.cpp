/*
 * Runs the furniture app: it lists the kinds that the saved house level allows and carries out
 * what the cells sell. The cells order through the purchase dialog, which finds deliver under
 * PurchaseKind::Furniture; that writes the new rank and updates the piece in the room. A lesson
 * can narrow the sale to one kind through sellOnly.
 */
#include "home/furniture/FurShopControll.h"

#include "data/save/DataManager.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Switch.h"
#include "engine/ui/Text.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/furniture/FurItem.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "phone/PhoneControll.h"
#include "world/travel/MapManager.h"

namespace {

std::span<const int> offered() { return furnitureOffered(saved().FurData.HouseLV); }

bool deliver(const Order& order) {
    const int kind = order.group;
    // Assigns the ordered rank through the reference into the save data. Since it doesn't add one,
    // carrying out the same order twice gives the same rank.
    furnitureRank(kind) = order.uid;
    save(saved().FurData);
    // The current room may have no such piece; the rank is saved either way.
    if (GridControll* piece = hub().MM->NowRoom_->grid(kind)) piece->SprtieSetting();
    return true;
}

}  // namespace

void FurShopControll::bind(Binder& b) {
    b("scroller_fur", scroller_fur);
    b("text_realLV", text_realLV);
    b("text_NextHome", text_NextHome);
    b("Img_Check", Img_Check, &FurShopControll::Btn_FurPurchaseSetting);
    hub().FurShop_ = *this;
}

void FurShopControll::shown() {
    text_realLV->set(format("LV.{0}", saved().FurData.HouseLV + 1));
    // House levels count from 0, hence the + 1 above; at topHouse there is no next home to
    // announce.
    text_NextHome->object().setShown(saved().FurData.HouseLV < topHouse);
    Setting_FurPurchase();
    scroller_fur->object().get<ScrollView>().scrollTo(0);
    scroller_fur->show(static_cast<int>(offered().size()),
                       [](Object& cell, int index) { cell.get<FurItem>().FurirstSetting(offered()[index]); });
}

Object* FurShopControll::cellOf(int kind) const {
    return scroller_fur->at(static_cast<int>(std::ranges::find(offered(), kind) - offered().begin()));
}

// An empty kind lifts the limit, as sells then compares a kind with itself. The refresh is needed
// because the cells read sells only while being drawn.
void FurShopControll::sellOnly(std::optional<int> kind) {
    only = kind;
    scroller_fur->refresh();
}

void FurShopControll::Btn_FurPurchaseSetting() {
    sfx(Sfx::Click);
    bool& atOnce = change(saved().Settingdata).Setting_FurPurchase;
    atOnce = !atOnce;
    Setting_FurPurchase();
}

// The switch says whether the shop asks; the setting, whether it doesn't.
void FurShopControll::Setting_FurPurchase() { Img_Check->set(!saved().Settingdata.Setting_FurPurchase); }

void registerFurnitureShop(ControllCenter& hub) {
    templates().component<FurShopControll, FurItem>();
    hub.PC_->apps.add(PhoneApp::Furniture, {"home/furniture-shop"});
    hub.purchase->kinds.add(PurchaseKind::Furniture, {.deed = deliver});
}
