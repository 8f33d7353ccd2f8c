/*
 * Sells pet food up to a limit that rises with PetFoodMax in the save. offerPetFood hands the
 * offer to the purchase dialog, which finds fillBowl under the kind that registerPetBowl has
 * added, so the registration must come before the first offer.
 */
#include "home/furniture/PetBowl.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/NeedBars.h"
#include "world/travel/MapManager.h"

namespace {

int stock() { return saved().PlayTimedata.Setpet_PetFood_ex; }

// Adds the quantity without testing the limit, which is stated as most at registration. The stock
// goes up before the refreshes that follow.
bool fillBowl(const Order& order) {
    change(saved().PlayTimedata).Setpet_PetFood_ex += order.quantity;
    hub().MM->NowRoom_->PetFoodCheck();
    hub().needs->EnergySetting();  // fed pets raise its maximum
    sfx(Sfx::Coins);
    guide().on(Event::PetFoodBought);
    return true;
}

}  // namespace

int petFoodRoom() { return saved().Characterdata.PetFoodMax + 10'000; }

void offerPetFood() {
    if (stock() >= petFoodRoom()) return refuse(T::S(3));  // “That's the limit!”
    hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind::PetFood,
                                          // “Pet Food”
                                          .name = format("{0}\n({1:n0}/{2:n0})", T::W(58), stock(), petFoodRoom()),
                                          .price = Price::money(10),
                                          .picture = CellLook{{{"PetSprite", 0}}}});
}

void registerPetBowl(ControllCenter& hub) {
    // Worked out anew at each call: with PetFoodMax 500 and 9,800 in stock, 10,500 - 9,800 leaves
    // 700.
    hub.purchase->kinds.add(
        PurchaseKind::PetFood,
        {.deed = fillBowl, .most = [](const Order&) { return petFoodRoom() - stock(); }, .toMost = true});
}
