/*
 * Holds the recipe on show and the number wanted, for whoever does the making.
 */
#pragma once

#include <vector>

#include "engine/scene/Object.h"
#include "farm/crafting/Recipes.h"

// One recipe: what it makes, what that takes, and how many
class MakePage : public Component {
   public:
    void Make1_FirstSetting(const CraftRecipe& chosen);
    // Call this only after Make1_FirstSetting, as there is no recipe before.
    const CraftRecipe& recipe() const { return *onShow; }
    int count() const;

    void bind(Binder& b) override;

   private:
    void showIngredients();

    // It is borrowed, not owned.
    const CraftRecipe* onShow = nullptr;
    Ref<class Image> Img_Make1_icon;
    Ref<class Text> text_Make1_title, text_Make1_Ex, text_WhyNot;
    Ref<class Stepper> howMany;
    std::vector<Ref<Object>> ObjIngrList;
};
