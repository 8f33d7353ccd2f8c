/*
 * Gives the collection book what is particular to foods: their order, their saved states and the
 * look of an entry.
 */
#include "farm/books/RecipeSetting.h"

#include "data/save/DataManager.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/scene/Binder.h"
#include "farm/crafting/FoodHearts.h"
#include "farm/crafting/Recipes.h"

void RecipeSetting::bind(Binder& b) {
    CollectionBook::bind(b);
    b("Btn_superRecipe", [] { refuse(T::S(379)); });  // “That's all for now!”
}

// The order is that of the food table, so three foods would give 0, 1, 2.
std::vector<int> RecipeSetting::order() const {
    std::vector<int> foods(TextSetting::FoodInfo.size());
    std::iota(foods.begin(), foods.end(), 0);
    return foods;
}

// This is a reference into the save, so a write through it changes the save itself.
std::vector<int>& RecipeSetting::states() const { return saved().Recipedata.Get; }

// Only a known recipe shows a heart, and just the last one. A dish that raises Hungry and Energy
// shows Energy, which foodHearts adds last.
CollectionBook::Entry RecipeSetting::entry(int food) const {
    constexpr int gems = 20;
    const auto hearts = foodHearts(food);
    return {"FoodSprite", hearts.empty() || !knowsRecipe(food) ? "" : hearts.back(), foodName(food), gems};
}
