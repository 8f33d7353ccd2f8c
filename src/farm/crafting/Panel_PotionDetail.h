#pragma once

#include "engine/scene/Object.h"

// The potions that work now, with their weeks. One may be ended early, to make room for another.
class Panel_PotionDetail : public Component {
   public:
    enum { OverInfo, Alone };  // whether another pop-up stays when it closes
    void PotionDetailFirstSetting(int use);
    void Btn_DeleteSelectedPotion();
    void Btn_Exit();

    void bind(Binder& b) override;

   private:
    void showRows();

    int Use = Alone;
    int selectPotion = -1;
    Ref<Object> PotionListParent;
};
