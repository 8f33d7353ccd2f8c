/*
 * Runs the popup that raises the rank of a costume piece for gems or sells ranks back. open and
 * openReset turn away a piece that has no room to move, then begin fills the popup and sets the
 * stepper, whose changes redraw the rank and price. Buying goes through Btn_Ok1, which asks, and
 * Btn_Ok2, which pays, stores the rank and starts the animation; selling is done at once in
 * Btn_ResetOK. NowRank keeps the rank from the opening, and both ways reckon from it.
 */
#include "economy/ItemEnhance.h"

#include "data/texts/T.h"
#include "economy/cells/ItemControll.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Counting.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Stepper.h"
#include "quests/FirstSteps.h"
#include "ui/dialogs/TrsBG.h"

namespace {

struct Terms {
    Price rank;
    int topRank;
};
constexpr Terms termsOf(CostumeKind kind) {
    return kind == CostumeKind::PetAccessory ? Terms{Price::gems(100), 99} : Terms{Price::gems(10), Costumes::topRank};
}
// The same for every kind, whatever the rank cost: 3 ranks sold give 15 gems.
constexpr int gemsBackForARank = 5;

constexpr float besideTheArrow = -60;

int rankOf(const ItemEnhance::Piece& piece) { return costumes(piece.kind).rank(piece.key); }

}  // namespace

void ItemEnhance::open(Piece piece) {
    if (rankOf(piece) >= termsOf(piece.kind).topRank) return refuse(T::S(3));  // “That's the limit!”
    openPopup(Popup::CostumeEnhancement);
    hub().itemEnhance->begin(piece, false);
}

void ItemEnhance::openReset(Piece piece) {
    // Rank 1 is the floor: begin offers NowRank - 1 ranks for sale, which would be none here.
    if (rankOf(piece) < 2) return refuse(T::S(917));  // “It can't go any lower.”
    openPopup(Popup::CostumeEnhancement);
    hub().itemEnhance->begin(piece, true);
}

void ItemEnhance::bind(Binder& b) {
    b("text_Title", text_Title);
    b("NowCos", NowCos);
    b("NowCos/Picture", nowPicture);
    b("text_NowCosRank", text_NowCosRank);
    b("Img_Arrow", Img_Arrow);
    b("AfterCos", AfterCos);
    b("AfterCos/Picture", afterPicture);
    b("text_afterCosRank", text_afterCosRank);
    b("trs_Num", trs_Num);
    b("trs_Num", stepper);
    b("trs_gem", trs_gem);
    b("text_PlusGem", text_PlusGem);
    b("text_ResetGetGem", text_ResetGetGem);
    b("text_EnhanceFin", text_EnhanceFin);
    b("btn_Exit", btn_Exit, closePopup);
    // One button serves both modes; sells is read at the press.
    b("btn_Ok", btn_Ok, [this] { sells ? Btn_ResetOK() : Btn_Ok1(); });
    stepper->onChange = [this](int ranks) { showQuantity(ranks); };
}

void ItemEnhance::shown() { OpenWindow::hold(object(), BackKey::Popup); }

// The back key may close it in the middle of the count.
void ItemEnhance::hidden() {
    // Exit is hidden while MoveAndCount runs, so finding it hidden means the ticking may still
    // sound.
    if (!btn_Exit->shownSelf()) sfx(Sfx::Silence);
    // The move, the count and the pulse all run on NowCos, so this ends each of them.
    stopTweens(*NowCos);
    hub().Fanfare->hide();
}

void ItemEnhance::begin(Piece next, bool selling) {
    sfx(Sfx::Click);
    piece = next;
    sells = selling;
    NowRank = rankOf(piece);

    text_Title->set(T::W(sells ? 528 : 93));  // “Reset” “Enhance”
    for (auto& picture : {nowPicture, afterPicture}) picture->ItemSetting(costumeOnShow(piece.kind, piece.uid, 0));
    text_NowCosRank->set(marked(NowRank));
    // Brings back what MoveAndCount hid the last time.
    for (auto& part : {AfterCos, Img_Arrow, trs_Num, trs_gem, btn_Exit, btn_Ok}) part->show();
    text_PlusGem->object().setShown(!sells);
    text_ResetGetGem->object().setShown(sells);
    text_EnhanceFin->object().hide();
    layOut();
    // An earlier round leaves the picture at x 0, and a closing in mid-pulse leaves it enlarged.
    NowCos->setPosition({besideTheArrow, NowCos->position().y});
    NowCos->setScale(1);

    const std::string mark = " " + heart(costumes(piece.kind).need);
    // At rank 8 up to 7 can be sold; a pet accessory at rank 97 can buy 2 more, up to 99.
    if (sells)
        stepper->begin({.most = NowRank - 1,
                        .outer = Stepper::all,
                        .warns = Stepper::Warns::Leapt,
                        .unit = mark,
                        .belowOne = 917});
    else stepper->begin({.most = termsOf(piece.kind).topRank - NowRank, .outer = Stepper::all, .unit = mark});
}

void ItemEnhance::showQuantity(int ranks) {
    text_afterCosRank->set(marked(sells ? NowRank - ranks : NowRank + ranks));
    text_PlusGem->set(priceText(price()));
    text_ResetGetGem->set(fill(T::S(916), {{"num", ranks * gemsBackForARank}}));  // “You get {num} gems back”
}

Price ItemEnhance::price() const { return termsOf(piece.kind).rank * stepper->value(); }

std::string ItemEnhance::marked(int number) const { return heart(costumes(piece.kind).need) + std::to_string(number); }

void ItemEnhance::Btn_Ok1() {
    // The question comes only if nothing stands against paying; no gems leave yet.
    if (!told(whyNotPay(price()))) notice(Notice::EnhanceCostume, T::S(291));  // “Enhance this piece?”
}

void ItemEnhance::Btn_Ok2() {
    // MoveAndCount hides the button, so a second yes during the count pays nothing.
    if (!btn_Ok->shown() || !pay(price())) return;
    const int ranks = stepper->value();
    // Stored before the animation, so closing the popup in mid-count loses nothing.
    costumes(piece.kind).setRank(piece.key, NowRank + ranks);
    const auto which = static_cast<int>(std::ranges::find(costumeKinds, piece.kind) - std::begin(costumeKinds));
    countFirstStep(FirstSteps::ranksOf(which), ranks);
    hub().inventory->refresh();
    start(MoveAndCount(NowRank + ranks));
}

Routine ItemEnhance::MoveAndCount(int target) {
    constexpr double moveDuration = 0.5, countDuration = 1, pulse = 0.1;
    for (auto& part : {AfterCos, Img_Arrow, trs_Num, trs_gem, btn_Exit, btn_Ok}) part->hide();
    co_await tween(*NowCos).x(0, moveDuration);

    sfx(Sfx::Ticking);
    const auto write = [this](float rank) { text_NowCosRank->set(marked(static_cast<int>(rank))); };
    co_await tween(*NowCos).number(static_cast<float>(NowRank), static_cast<float>(target), countDuration, write);
    // The cast cuts fractions, 7.9 to 7, so the exact rank is written once more.
    text_NowCosRank->set(marked(target));

    sfx(Sfx::Fanfare);
    co_await tween(*NowCos).scale(1.3f, pulse).then().scale(1, pulse);
    hub().Fanfare->show();
    text_EnhanceFin->object().show();
    btn_Exit->show();
}

void ItemEnhance::Btn_ResetOK() {
    const int ranks = stepper->value();
    // The stepper's limit keeps at least rank 1: selling 3 of 8 leaves 5.
    costumes(piece.kind).setRank(piece.key, NowRank - ranks);
    hub()._trsBG->object().hide();
    give({Reward::gems(ranks * gemsBackForARank)});
    hub().inventory->refresh();
}
