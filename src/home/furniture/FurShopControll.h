#pragma once

#include <optional>

#include "engine/scene/Object.h"

class ControllCenter;

// The furniture app: a cell for each kind that the house has room for. A tap buys its next rank.
class FurShopControll : public Component {
   public:
    Object* cellOf(int kind) const;  // for lessons to point at; nothing when it is out of view

    void sellOnly(std::optional<int> kind);  // in a lesson; all other buttons look as they are, of no use
    bool sells(int kind) const { return kind == only.value_or(kind); }

    void bind(Binder& b) override;
    void shown() override;

   private:
    void Btn_FurPurchaseSetting();
    void Setting_FurPurchase();

    std::optional<int> only;
    Ref<class List> scroller_fur;
    Ref<class Text> text_realLV, text_NextHome;
    Ref<class Switch> Img_Check;
};

void registerFurnitureShop(ControllCenter& hub);
