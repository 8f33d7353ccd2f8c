#pragma once

#include <functional>

#include "economy/cells/Cells.h"
#include "engine/pictures/Pictures.h"
#include "engine/scene/Component.h"

// The one cell for items, foods, costumes, pets and birds. Alone:
//     <cell id="Prize" use="economy/goods-cell" w="80"/>        prize->ItemSetting(rewardCell(Reward::gems(50)));
// Lists of them are a CellGrid.
class ItemControll : public Component {
   public:
    void ItemSetting(const CellLook& look);
    void setChosen(bool chosen);
    void onTap(std::function<void()> tapped);

    void bind(Binder& b) override;
    void shown() override { animate(); }

   private:
    void animate();
    Routine turn();

    std::vector<PictureHandle> frames;
    double pace = 1;
    Running turning;

    Ref<class Image> ImgItem, ImgAcc;
    Ref<class Text> Text_Number;
    Ref<class ImgIcon> mark, crown;
};
