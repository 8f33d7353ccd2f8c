#pragma once

#include <vector>

#include "engine/scene/Component.h"

// The costume mall: a hair, clothes and an accessory of the real day, and draws for free and for tickets.
// Reports ClothesDrawn for each draw: whoever takes that from here gets a whole outfit to begin with.
class DressMallSetting : public Component {
   public:
    void CostumeReset_OnebyOne();  // another offer in the slot that was asked for

    void bind(Binder& b) override;
    void shown() override;

   private:
    void GetTodayCostume();
    void Ads_OnebyOne(int slot);
    void Btn_TodayCosReset();

    int OnebyOne = 0;
    std::vector<Ref<Object>> TodayCos;
    Ref<class ScrollView> list;
    Ref<class Text> text_FreeDraw;
};
