#pragma once

#include "creatures/book/DexOrder.h"
#include "engine/scene/Object.h"

// The creature book of the phone: all creatures, the forest's ingredients, what is brewed from them, and a guide
class PokeDexControll : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    void BtnSetting(int tab);
    void ToggleSortMode();
    void ToggleSortOrder();
    void SortDex();

    DexOrder order;
    std::vector<Ref<class Box>> Img_Btn;
    Ref<class List> scroller;
    Ref<class ScrollView> rows;
    Ref<Object> sorting, motto, img_arrow;
    Ref<class Text> text_getnum, sortModeText, sortOrderText;
};
