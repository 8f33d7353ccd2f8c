#pragma once

#include "farm/crafting/Workshop.h"

// The two kitchens of the farm. In one Mum teaches recipes and buys produce and dishes, in the other the player cooks.
class FarmCombiner : public Workshop {
   public:
    void FarmCombiFirstSetting(bool toCook);
    bool FoodSellFinish(Price price);  // the dishes that were picked leave the bag for that

    void bind(Binder& b) override;

   private:
    void openMumsKitchen();
    Sale saleOfDishes();
    void made(const CraftRecipe& recipe, int count) override;

    std::vector<int> ListSelectFood;
    std::vector<Ref<class Box>> tabs;
    Ref<Object> pot;
};
