#include "economy/purchases/PurchaseDialog.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "economy/cells/ItemControll.h"
#include "economy/rewards/Currencies.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Stepper.h"

namespace {

// +10 goes as far as the balance does; +1 always leaves something of it.
Stepper::Range withinBalance(Price price) {
    const double pieces = balance(price.currency) / static_cast<double>(price.amount);
    return {.most = static_cast<int>(pieces),
            .warns = Stepper::Warns::Passed,
            .mostByOne = static_cast<int>(std::ceil(pieces)) - 1};
}

}  // namespace

void PurchaseDialog::bind(Binder& b) {
    b("Text_NomalPurItemName", Text_NomalPurItemName);
    b("Text_NomalPurItemPrice", Text_NomalPurItemPrice);
    b("Text_BuyQuestion", Text_BuyQuestion);
    b("Icon_Noticeprice", Icon_Noticeprice);
    b("Btn_nomalPurchase", Btn_nomalPurchase);
    b("Img_pur", picture);
    b("Btn_NomalPurchase_OK", &PurchaseDialog::Btn_NomalPurchase_OK);
    b("Open_NomalPurchase", &PurchaseDialog::Open_NomalPurchase);
    Btn_nomalPurchase->onChange = [this](int quantity) {
        order.quantity = quantity;
        showPrice();
    };
}

void PurchaseDialog::take(Order next) {
    const Kind& wanted = kinds.at(next.kind);
    order = std::move(next);
    if (wanted.price) order.price = wanted.price(order);
}

void PurchaseDialog::NomalPurchaseSetting(Order next) {
    take(std::move(next));
    show();
}

void PurchaseDialog::NomalPurchaseSetting_Fur(Order next) {
    take(std::move(next));
    if (!canPay()) return;
    if (saved().Settingdata.Setting_FurPurchase) Btn_NomalPurchase_OK();
    else show();
}

void PurchaseDialog::show() {
    Text_NomalPurItemName->set(order.name);
    picture->object().setShown(order.picture.has_value());
    if (order.picture) picture->ItemSetting(*order.picture);
    showSign(*Icon_Noticeprice, order.price.currency);
    showQuantity();
    showPrice();
    object().show();
    OpenWindow::hold(object(), BackKey::Purchase);
}

void PurchaseDialog::showQuantity() {
    const std::string unit = kind().unit ? T::W(*kind().unit) : "";
    Btn_nomalPurchase->object().setShown(counts());
    Text_BuyQuestion->object().setShown(!counts());
    if (!counts()) {
        const std::string question = kind().question ? T::W(*kind().question) : T::S(5);  // “Buy this?”
        return Text_BuyQuestion->set(kind().unit ? "×" + wholeNumber(order.quantity) + unit : question);
    }
    if (kind().limit == Limit::Balance) return Btn_nomalPurchase->begin(withinBalance(order.price));
    Btn_nomalPurchase->begin(
        {.most = kind().most(order),
         .outer = kind().toMost ? Stepper::all : 0,
         .warns = kind().limit == Limit::Reached ? Stepper::Warns::Reached : Stepper::Warns::Passed,
         .unit = unit},
        order.quantity);
}

void PurchaseDialog::showPrice() { Text_NomalPurItemPrice->set(priceText(order.total())); }

bool PurchaseDialog::canPay() { return kind().payment != Payment::Buys || !told(whyNotPay(order.total())); }

void PurchaseDialog::Btn_NomalPurchase_OK() {
    if (!canPay()) return;
    if (kind().most && order.quantity > kind().most(order)) return refuse(T::S(3));  // “That's the limit!”
    const Order agreed = order;
    const Kind& what = kind();
    if (!what.deed(agreed)) return;
    if (what.payment == Payment::Buys) hub().MoneyCont->spend(agreed.total());
    if (what.payment == Payment::Sells) giveMoney(agreed.total().amount, Icon_Noticeprice->object(), 3);
    object().hide();
    if (agreed.after) agreed.after();
}

void PurchaseDialog::Open_NomalPurchase() {
    sfx(Sfx::Click);
    object().hide();
}
