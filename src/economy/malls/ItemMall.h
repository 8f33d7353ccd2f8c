#pragma once

#include "engine/scene/Component.h"

// The item shop: three offers a real day, a free item, a free food, and more room for food.
class ItemMall : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void GetTodayItem();
    void AdsFoodSetting();
    void FoodMaxUISetting();

    Ref<Object> TodayItems;
    Ref<class Text> text_todayBuy, text_FreeItem;
    Ref<class SellObj> freeFood, Trs_foodMax;
};
