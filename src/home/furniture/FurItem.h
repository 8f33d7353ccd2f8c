#pragma once

#include "engine/scene/Object.h"

// A cell of the furniture shop: one kind as the player owns it, and what its next rank costs.
class FurItem : public Component {
   public:
    int Kind = 0;

    void FurirstSetting(int kind);

    void bind(Binder& b) override;

   private:
    void Btn_SelectFurItem();
    void FurItem_Anim();

    Ref<class Image> Img1, iconimg;
    Ref<class Text> Text_Title, Text_Rank, Text_Price, Text_Upgrade;
    Ref<class Box> Btn;
    Ref<Object> icon, price;
    bool bounces = false;
};
