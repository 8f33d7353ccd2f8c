/*
 * Sells potions for hearts: a tap on a ware opens the panel for the count, OK puts a row into the
 * cart, and a tap on a row takes it out again. The hearts left and the largest count are worked
 * out from the cart, so showCart() has to follow each change to it. The routine hands back the
 * cart once Bnt_Alldone() turns the page.
 */
#include "endings/graduation/ObjEndingBuff.h"

#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/cells/SellObj.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/List.h"
#include "engine/ui/Text.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Stepper.h"
#include "hub/floor/Telling.h"

void ObjEndingBuff::bind(Binder& b) {
    b("Offers", Offers);
    b("EmptyCart", EmptyCart);
    b("List_ObjPotionCart", List_ObjPotionCart);
    b("text_Budget", text_title);
    b("text_love", text_love);
    b("Bnt_Alldone", &ObjEndingBuff::Bnt_Alldone);

    b("trs_Purchase", trs_Purchase);
    b("img_purchaseIcon", img_purchaseIcon);
    b("text_pur_title", text_pur_title);
    b("text_love_fake", text_love_fake);
    b("Pur_Ex", Pur_Ex);
    b("Btn_Purchase_OK", &ObjEndingBuff::Btn_Purchase_OK);
    b("Btn_pur_Exit", [this] { trs_Purchase->hide(); });
}

RoutineOf<PotionCart> ObjEndingBuff::ObjEndingBuffFirstSetting(PotionCart empty) {
    sfx(Sfx::Click);
    cart = std::move(empty);
    text_title->set(
        fill(T::S2(55), {{"num", wholeNumber(cart.love)}}) + "\n" +  // “Hearts you collected: {num}”
        // “New starts: {num} (+{nume2} hearts)”
        fill(T::S2(56), {{"num", cart.runs}, {"nume2", wholeNumber(PotionCart::heartsPerRun * cart.runs)}}));
    // A preview that leaves the cart as it is until OK: with 250 hearts left, a count of 2 shows
    // 50.
    Pur_Ex->onChange = [this](int count) {
        text_love_fake->set(wholeNumber(cart.heartsLeft() - PotionCart::PRICE_PER_ITEM * count));
    };
    showOffers();
    showCart();
    co_await untilTurned();
    co_return cart;
}

void ObjEndingBuff::showOffers() {
    Wares wares;
    for (const int uid : Potion_num_Super) {
        Ware& ware = wares.emplace_back(itemWare(uid));
        // Here the price is the same for all wares, and buying leads to the panel instead of
        // straight to a purchase.
        ware.price.reset();
        ware.label = T::W(223);  // “Buy”
        ware.buy = [this, uid] { Open_Purchase(uid); };
    }
    showWares(*Offers, wares);
}

// A tap takes a row out again.
void ObjEndingBuff::showCart() {
    text_love->set(wholeNumber(cart.heartsLeft()));
    EmptyCart->setShown(cart.rows().empty());
    List_ObjPotionCart->show(static_cast<int>(cart.rows().size()), [this](Object& cell, int row) {
        const auto [uid, count] = cart.rows().at(row);
        cell.find("img")->get<Image>().show("ItemSprite", uid);
        cell.find("text_ex")->get<Text>().set(format("×{0}", count));
        // The tap remembers a row number, which a removal makes stale: without row 0, row 1
        // becomes row 0. Drawing the cart again binds the taps anew.
        cell.get<Button>().onTap = [this, row] {
            sfx(Sfx::Click);
            cart.remove(row);
            showCart();
        };
    });
}

void ObjEndingBuff::Open_Purchase(int uid) {
    // Below 100 hearts not even one can be paid for, so the panel stays shut and the stepper gets
    // a maximum of at least 1.
    if (cart.most() < 1) return refuse(T::S(3));  // “That's the limit!”
    sfx(Sfx::Click);
    SelectUid = uid;
    img_purchaseIcon->show("ItemSprite", uid);
    text_pur_title->set(TextSetting::Txt_Item_Lang.at(uid));
    Pur_Ex->begin({.most = cart.most(), .outer = 100, .warns = Stepper::Warns::Passed});
    trs_Purchase->show();
}

void ObjEndingBuff::Btn_Purchase_OK() {
    sfx(Sfx::Coins);
    // Relies on Open_Purchase() having set SelectUid.
    cart.add(SelectUid, Pur_Ex->value());
    trs_Purchase->hide();
    showCart();
}

void ObjEndingBuff::Bnt_Alldone() {
    if (cart.rows().empty()) return refuse(T::S(263));  // “Nothing selected.”
    turn();
}
