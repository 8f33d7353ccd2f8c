#pragma once

// All that is brewed, cooked or learned, and what it takes from the bag

#include <span>
#include <string>
#include <vector>

#include "hub/floor/Telling.h"

struct Ingredient {
    int item, count;
};
using IngredientSet = std::vector<Ingredient>;

struct CraftRecipe {
    enum Makes { Item, Food, Lesson } makes;  // a lesson teaches the recipe of a food
    int product;
    IngredientSet needs;

    std::string name() const;
    bool isSpecial() const;  // one of the cook's seven
    bool isCooked() const;   // and not brewed: for people, or for their pets
};
using CraftRecipes = std::vector<const CraftRecipe*>;

enum class RecipeBook { Potions, Kitchen, Lessons, SpecialLessons };
std::span<const CraftRecipe> allRecipes(RecipeBook book);
CraftRecipes openRecipes(RecipeBook book);  // dishes that the player knows, lessons that are still to be learned

const IngredientSet* GetIngredientsByPotionUID(int potion);  // none when it can't be brewed

bool knowsRecipe(int food);
int CalculateMaxCraftableCount(const IngredientSet& needs);  // by the ingredients alone
int mostToMake(const CraftRecipe& recipe);                   // and by the room for it
Refusal whyNotLearnSpecials();
Refusal whyNotMake(const CraftRecipe& recipe, int count = 1);
[[nodiscard]] bool make(const CraftRecipe& recipe, int count);  // or refuses
