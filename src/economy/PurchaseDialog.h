#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// How many, for how much: the dialog in front of everything that is bought inside the game.
class PurchaseDialog : public Component {
   public:
    void NomalPurchaseSetting(int kind, std::string name, int uid, int price, int priceIcon) { NOT_BUILT(); }
};
