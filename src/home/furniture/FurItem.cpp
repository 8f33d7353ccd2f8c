/*
 * Fills one cell of the furniture shop and sells the next rank of its kind. FurirstSetting draws
 * the cell from the saved rank; a tap sends an order to the purchase dialog, whose callback leads
 * to FurItem_Anim, which redraws the cell and makes it hop. Kind is set by FurirstSetting, so that
 * must run before a tap can mean anything.
 */
#include "home/furniture/FurItem.h"

#include <array>

#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "economy/purchases/PurchaseDialog.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "home/furniture/FurShopControll.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"

namespace {

// Besides what is just pretty, some pieces raise none of the player's needs.
bool servesPlayer(int kind) {
    // These four have a need's icon in the furniture table all the same, so the icon alone
    // wouldn't rule them out.
    constexpr std::array<int, 4> others{Furniture::Wardrobe, Furniture::RoommatesBed, Furniture::RoommatesDesk,
                                        Furniture::RoommatesBookcase};
    return furnitureIcon(kind) != Icon::HappyFace && !contains(others, kind);
}

}  // namespace

void FurItem::bind(Binder& b) {
    b("Img1", Img1);
    b("iconimg", iconimg);
    b("Text_Title", Text_Title);
    b("Text_Rank", Text_Rank);
    b("Text_Price", Text_Price);
    b("Text_Upgrade", Text_Upgrade);
    b("Btn", Btn);
    b("icon", icon);
    b("price", price);
    // Binds the object's own name, which makes the whole cell the button.
    b(object().name, &FurItem::Btn_SelectFurItem);
}

void FurItem::FurirstSetting(int kind) {
    Kind = kind;
    // Ranks count from 0 but are shown from 1. At rank 2 the title says ★3, the picture is number
    // 2, the gain is +8 and the price is that of rank 3, 90,000.
    const int rank = furnitureRank(kind);
    const bool atCap = furnitureAtCap(kind), bed = kind == Furniture::Bed || kind == Furniture::RoommatesBed;
    Img1->show(furniturePictures(kind), rank);
    Text_Title->set(format("★{0} {1}", rank + 1, furnitureName(kind)));
    Text_Rank->set(bed ? "-" : format("+{0}", furnitureGain(kind)));
    iconimg->object().setShown(servesPlayer(kind));
    iconimg->show("IconSprite", furnitureIcon(kind));
    Text_Price->set(moneyText(static_cast<double>(furniturePrice(rank + 1))));
    price->setShown(!atCap);
    Text_Upgrade->set(T::W(atCap ? 1031 : 186));  // “MAX” “Upgrade”
    icon->setShown(!atCap);
    Btn->wear("rest", atCap || !hub().FurShop_->sells(kind));
}

void FurItem::Btn_SelectFurItem() {
    // A tap during the hop is dropped, so two hops don't run at once.
    if (bounces) return;
    if (furnitureAtCap(Kind)) return sfx(Sfx::Knock);
    sfx(Sfx::Coins);
    // The order carries the new rank as uid and the kind as group, which is how the shop's deliver
    // reads them.
    const int next = furnitureRank(Kind) + 1;
    hub().purchase->NomalPurchaseSetting_Fur({.kind = PurchaseKind::Furniture,
                                              .name = Text_Title->markup(),
                                              .uid = next,
                                              .group = Kind,
                                              .price = Price::money(furniturePrice(next)),
                                              .picture = CellLook{{{furniturePictures(Kind), next}}},
                                              .after = [cell = Ref(*this)] {
                                                  if (cell) cell->FurItem_Anim();
                                              }});
}

void FurItem::FurItem_Anim() {
    constexpr float bounceHeight = 5;
    constexpr double bounceDuration = 0.1;
    FurirstSetting(Kind);
    // Moves the cell by the change in height, not to a fixed place, so a move from elsewhere
    // meanwhile isn't undone. The height is shared because the tween and the closing callback hold
    // copies of this lambda, and they must agree on it.
    const auto lift = [cell = Ref(object()), height = std::make_shared<float>(0)](float next) {
        if (cell) cell->setPosition(cell->position() + Vec2{0, next - std::exchange(*height, next)});
    };
    bounces = true;
    tween(object())
        .number(0, bounceHeight, bounceDuration, lift)
        .then()
        .number(bounceHeight, 0, bounceDuration, lift)
        .inRealTime()
        .whenOver([cell = Ref(*this), lift] {
            // Takes back any height that is left, so the cell ends where it began.
            lift(0);
            if (cell) cell->bounces = false;
        });
}
