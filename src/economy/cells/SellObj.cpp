/*
 * Shows shop rows made from Wares and passes purchases on. itemWare and foodWare fill in what the
 * tables know, and showWares hands each ware to a SellObj row. A tap on the button runs the ware's
 * buy, and askToBuy is there to send an Order on to the purchase dialog.
 */
#include "economy/cells/SellObj.h"

#include "data/texts/Names.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/ItemControll.h"
#include "economy/purchases/PurchaseDialog.h"
#include "economy/rewards/Currencies.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "ui/Rows.h"

namespace {

void setIfAny(Text& text, const std::string& words) {
    text.set(words);
    text.object().setShown(!words.empty());
}

}  // namespace

Ware itemWare(int uid) {
    // buy stays empty, so the row is switched off until the caller sets it.
    return {.picture = {{{"ItemSprite", uid}}},
            .name = TextSetting::Txt_Item_Lang.at(uid),
            .note = TextSetting::Txt_Item_EX.at(uid),
            .price = Price::money(TextSetting::Txt_Item_price.at(uid))};
}

Ware foodWare(int food, Price price) { return {.picture = foodCell(food), .name = foodName(food), .price = price}; }

// The ware must have a price: value() throws on an empty optional.
Order orderOf(PurchaseKind kind, int uid, const Ware& ware) {
    return {.kind = kind, .name = ware.name, .uid = uid, .price = ware.price.value(), .picture = ware.picture};
}

void askToBuy(Order order) {
    sfx(Sfx::Click);
    hub().purchase->NomalPurchaseSetting(std::move(order));
}

void showWares(Object& list, const Wares& wares) {
    showRows(list, "economy/ware", wares.size(), [&](Object& row, int index) {
        row.name = "Ware_" + std::to_string(index);
        row.get<SellObj>().SellObjFirstSetting(wares[index]);
    });
}

void SellObj::bind(Binder& b) {
    b("_img", _img);
    b("text_title", text_title);
    b("text_ex", text_ex);
    b("text_count", text_count);
    b("text_price", text_price);
    b("Currency", currency);
    b("Btn_Buy", button, &SellObj::Btn_Buy);
}

void SellObj::SellObjFirstSetting(const Ware& ware) {
    _img->ItemSetting(ware.picture);
    text_title->set(ware.name);
    setIfAny(*text_ex, ware.note);
    setIfAny(*text_count, ware.count);

    // A label wins over the price: with both, the button shows the label and no currency sign,
    // unless gift puts the present there.
    const bool priced = ware.price && ware.label.empty();
    text_price->set(priced ? priceText(*ware.price) : ware.label);
    currency->object().setShown(priced || ware.gift);
    if (priced) showSign(*currency, ware.price->currency);
    else if (ware.gift) currency->show("IconSprite", Icon::Gift);

    buy = ware.buy;
    button->enable(buy != nullptr);
    Box& plate = button->object().get<Box>();
    plate.wear("priced", priced);
    plate.wear("reduced", ware.reduced);
    // rests only greys the plate; with a buy the button stays enabled.
    plate.wear("off", ware.rests || !buy);
}

// What it does may fill the row anew.
void SellObj::Btn_Buy() {
    // Runs a copy, as filling the row anew assigns buy and would destroy the function in the
    // middle of its own call.
    if (const auto deed = buy) deed();
}
