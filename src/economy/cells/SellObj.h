#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "economy/cells/Cells.h"
#include "engine/scene/Component.h"

struct Order;

// One row of a shop: a picture, what it is, and a button with its price.
struct Ware {
    CellLook picture;
    std::string name, note = {};
    std::string count = {};  // how many were bought, or how long it lasts
    std::optional<Price> price = {};
    std::string label = {};               // on the button, in place of the price
    bool gift = false;                    // free: a present stands before the label
    bool reduced = false;                 // the price is a member's
    bool rests = false;                   // the button is grey
    std::function<void()> buy = nullptr;  // none: it is switched off
};
using Wares = std::vector<Ware>;

Ware itemWare(int uid);  // with the name, description and price of the item table
Ware foodWare(int food, Price price);

Order orderOf(PurchaseKind kind, int uid, const Ware& ware);  // one piece, at its price
void askToBuy(Order order);                                   // a click, and the purchase dialog

// Fills a box with rows, which are called Ware_0, Ware_1 and so on.
void showWares(Object& list, const Wares& wares);

// The row on the screen. Alone: <hbox id="Seeds" use="economy/ware"/>
class SellObj : public Component {
   public:
    void SellObjFirstSetting(const Ware& ware);

    void bind(Binder& b) override;

   private:
    void Btn_Buy();

    std::function<void()> buy;
    Ref<class ItemControll> _img;
    Ref<class Text> text_title, text_ex, text_count, text_price;
    Ref<class Image> currency;
    Ref<class Button> button;
};
