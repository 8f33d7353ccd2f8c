#pragma once

#include <functional>
#include <optional>
#include <string>

#include "economy/cells/Cells.h"
#include "engine/base/Registry.h"
#include "engine/scene/Component.h"

// What a shop puts before the player
struct Order {
    PurchaseKind kind;
    std::string name;
    int uid = -1;
    int group = 0;  // where the uid alone doesn't say what it is: the kind of furniture
    Price price;    // of one piece
    int quantity = 1;
    std::optional<CellLook> picture = {};
    std::function<void()> after = nullptr;  // it was done and paid: the shop shows what is left

    Price total() const { return price * quantity; }
};

enum class Payment {
    Buys,    // the dialog looks whether there is enough, and takes the price when the deed was done
    Sells,   // it pays the price to the player
    ByDeed,  // it only shows the price
};

// How many, for how much: the dialog in front of everything that is bought or sold. The owner of a kind says what is
// done, and whoever opens it says what is on offer:
//     hub.purchase->kinds.add(PurchaseKind::Ring, {.deed = buyItems, .most = roomForRings});
//     hub().purchase->NomalPurchaseSetting({.kind = PurchaseKind::Ring, .name = name, .uid = 70, .price = price});
class PurchaseDialog : public Component {
   public:
    // How the quantity meets its limit
    enum class Limit {
        Reached,  // the player is told on getting there
        Passed,   // only on trying to go further
        Balance,  // there is no other than what the player can pay
    };
    struct Kind {
        std::function<bool(const Order&)> deed;           // says whether it was done; if not, the dialog stays
        std::function<int(const Order&)> most = nullptr;  // none: as many as the order says
        bool toMost = false;                              // with the buttons for one and for all
        Limit limit = Limit::Reached;
        Payment payment = Payment::Buys;
        std::optional<int> unit = {};                        // a word behind the quantity
        std::optional<int> question = {};                    // and one in place of "Buy this?"
        std::function<Price(const Order&)> price = nullptr;  // of one piece, where it isn't the order's
    };
    Registry<PurchaseKind, Kind> kinds{"kind of purchase"};

    void NomalPurchaseSetting(Order order);      // takes the place of the one on show
    void NomalPurchaseSetting_Fur(Order order);  // refuses at once, and doesn't ask those who switched that off
    void Btn_NomalPurchase_OK();
    void Open_NomalPurchase();  // closes it

    void bind(Binder& b) override;

   private:
    void take(Order next);
    const Kind& kind() const { return *kinds.find(order.kind); }
    bool counts() const { return kind().most || kind().limit == Limit::Balance; }
    void show();
    void showQuantity();
    void showPrice();
    bool canPay();

    Order order{};
    Ref<class Text> Text_NomalPurItemName, Text_NomalPurItemPrice, Text_BuyQuestion;
    Ref<class Image> Icon_Noticeprice;
    Ref<class Stepper> Btn_nomalPurchase;
    Ref<class ItemControll> picture;
};
