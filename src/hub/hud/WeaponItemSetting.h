#pragma once

#include <vector>

#include "engine/scene/Component.h"

// The bar of things that the player can use at once: guitar, fishing rod, blaster, treats and seeds.
class WeaponItemSetting : public Component {
   public:
    static bool takes(int item);
    static std::vector<int> items();  // those that the player has

    void WeaponListSetting();
    void BtnItem(int item);
    void ItemUse(int item);  // one is gone, and the player is free to walk

    void bind(Binder& b) override;
    void tick() override;

   private:
    void feedStray(int treat);
    void plant(int seed);
    int columnsInView() const;
    void makeRoom(int count);

    int columns = 0;
    std::vector<int> shownItems;
    Ref<class CellGrid> WeaponList;
};
