#pragma once

#include "farm/crafting/Workshop.h"

// The merchant's potion table, where potions are brewed and their ingredients sold.
class PotionCombiner : public Workshop {
   public:
    void shown() override;

   private:
    void turnedTo(Page next) override;
    void made(const CraftRecipe& recipe, int count) override;
};
