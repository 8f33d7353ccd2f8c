#include "economy/purchases/PlainPurchases.h"

#include "data/save/DataManager.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Sounds.h"

namespace {

void addSales(PurchaseDialog& dialog) {
    const auto sell = [](const Order& order) { return takeItem(order.uid, order.quantity); };
    const auto held = [](const Order& order) { return itemCount(order.uid); };
    const auto forAlchemists = [](const Order& order) {
        return order.price * (saved().Characterdata.Club == Club::Alchemy ? 3 : 1);
    };
    dialog.kinds.add(PurchaseKind::SellProduce,
                     {.deed = sell, .most = held, .toMost = true, .payment = Payment::Sells});
    dialog.kinds.add(PurchaseKind::SellPotions,
                     {.deed = sell, .most = held, .payment = Payment::Sells, .price = forAlchemists});
}

}  // namespace

bool buyItems(const Order& order) {
    give({Reward::item(order.uid, order.quantity)});
    return true;
}

int roomForItem(const Order& order) { return mostOfOneThing - itemCount(order.uid); }

PurchaseDialog::Kind moreRoom(int CharacterData::* room, int more) {
    return {[=](const Order&) {
        sfx(Sfx::Coins);
        change(saved().Characterdata).*room += more;
        return true;
    }};
}

void addPlainPurchases(PurchaseDialog& dialog) {
    addSales(dialog);
    dialog.kinds.add(PurchaseKind::Seeds, {.deed = buyItems, .most = roomForItem, .toMost = true});
    dialog.kinds.add(PurchaseKind::PetRoom, moreRoom(&CharacterData::PetMax, 5));
    dialog.kinds.add(PurchaseKind::BowlRoom, moreRoom(&CharacterData::PetFoodMax, 1000));
}
