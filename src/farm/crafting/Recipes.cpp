/*
 * Holds the recipe tables and decides which recipes are open, how many can be made and what making
 * one changes. openRecipes hands out pointers into these tables, so the tables must stay unchanged
 * while the program runs. whyNotMake gives the reason to refuse, and make asks it again before it
 * touches the bag. Learning a dish marks it in the save, which moves it from the open lessons to
 * the open kitchen recipes.
 */
#include "farm/crafting/Recipes.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Rewards.h"

namespace {

// These decide how product is read: as an item id in item rows, as a food id in food and lesson
// rows. Ingredients are item ids in all of them.
constexpr auto item = CraftRecipe::Item, food = CraftRecipe::Food, lesson = CraftRecipe::Lesson;

constexpr int yellow = Item::YellowMushroom, blue = Item::BlueMushroom, green = Item::GreenMushroom;
constexpr int red = Item::RedMushroom, black = Item::BlackMushroom;
constexpr int potato = 110, onion = 111, strawberry = 112, tomato = 113, lettuce = 114, cucumber = 115, garlic = 116;
constexpr int corn = 117, cabbage = 118, carrot = 119, rice = 120, pumpkin = 121, wheatSeed = 139, wheat = 140;

// clang-format off
const CraftRecipe potions[]{
    {item, Item::PayPotion, {{yellow, 5}}},
    {item, Item::SuperPayPotion, {{yellow, 10}}},
    {item, Item::EpicPayPotion, {{yellow, 15}}},
    {item, Item::SpeedPotion, {{blue, 5}}},
    {item, Item::SuperSpeedPotion, {{blue, 10}}},
    {item, Item::EpicSpeedPotion, {{blue, 15}}},
    {item, Item::StudyPotion, {{yellow, 3}, {blue, 3}}},
    {item, Item::SuperStudyPotion, {{yellow, 6}, {blue, 6}}},
    {item, Item::StarPotion, {{green, 5}, {Item::Jelly, 1}}},
    {item, Item::SuperStarPotion, {{green, 10}, {Item::Jelly, 2}}},
    {item, Item::EpicStarPotion, {{green, 15}, {Item::Jelly, 3}}},
    {item, Item::PepPotion, {{yellow, 5}, {Item::Snowball, 1}}},
    {item, Item::SuperPepPotion, {{yellow, 10}, {Item::Snowball, 2}}},
    {item, Item::EpicPepPotion, {{yellow, 15}, {Item::Snowball, 3}}},
    {item, Item::LovePotion, {{red, 5}, {Item::WarmHeart, 1}}},
    {item, Item::SuperLovePotion, {{red, 10}, {Item::WarmHeart, 1}}},
    {item, Item::EpicLovePotion, {{red, 15}, {Item::WarmHeart, 1}}},

    {item, yellow, {{blue, 3}}},
    {item, blue, {{yellow, 3}}},
    {item, green, {{red, 3}}},
    {item, red, {{green, 3}}},
    {item, black, {{yellow, 1}, {blue, 1}, {green, 1}}},

    // These act at once.
    {item, 85, {{black, 3}, {yellow, 1}}},
    {item, 86, {{black, 3}, {blue, 1}}},
    {item, 87, {{black, 3}, {green, 1}}},
    {item, 88, {{black, 3}, {red, 1}}},
    {item, 89, {{black, 4}}},
    {item, 132, {{black, 6}, {yellow, 2}}},
    {item, 133, {{black, 6}, {blue, 2}}},
    {item, 134, {{black, 6}, {green, 2}}},
    {item, 135, {{black, 6}, {red, 2}}},
    {item, 136, {{black, 8}}},
};

// The ingredients are those of the kitchen rows, but the amounts follow no single factor, so they
// are written out: dish 93 takes 200 cabbages here against 10, and 50 garlic against 2.
const CraftRecipe specialLessons[]{
    {lesson, 93, {{cabbage, 200}, {garlic, 50}, {onion, 50}}},
    {lesson, 94, {{pumpkin, 200}, {garlic, 50}, {onion, 50}}},
    {lesson, 95, {{tomato, 200}, {garlic, 50}, {cabbage, 50}}},
    {lesson, 96, {{carrot, 200}, {cucumber, 50}, {lettuce, 50}}},
    {lesson, 97, {{potato, 200}, {tomato, 50}, {onion, 50}}},
    {lesson, 98, {{strawberry, 300}}},
    {lesson, 99, {{rice, 500}}},
};

// Must stand above lessons, which is filled from it at start-up: within one source file such
// objects are initialised from top to bottom.
const CraftRecipe kitchen[]{
    {food, 93, {{cabbage, 10}, {garlic, 2}, {onion, 2}}},
    {food, 94, {{pumpkin, 10}, {garlic, 2}, {onion, 2}}},
    {food, 95, {{tomato, 10}, {garlic, 2}, {cabbage, 2}}},
    {food, 96, {{carrot, 10}, {cucumber, 2}, {lettuce, 2}}},
    {food, 97, {{potato, 10}, {tomato, 2}, {onion, 2}}},
    {food, 98, {{strawberry, 15}}},
    {food, 99, {{rice, 30}}},
    {item, Item::SpecialPetTreat, {{onion, 1}, {carrot, 1}, {rice, 3}}},

    {food, 100, {{carrot, 5}}},
    {food, 101, {{tomato, 5}}},
    {food, 102, {{corn, 5}}},
    {food, 103, {{potato, 5}}},
    {food, 104, {{potato, 10}}},
    {food, 0, {{Item::Egg, 5}}},
    {food, 23, {{Item::Honey, 5}}},
    {food, 5, {{potato, 3}, {pumpkin, 3}}},
    {food, 70, {{rice, 5}}},
    {food, 15, {{wheatSeed, 3}}},
    {food, 17, {{wheatSeed, 4}}},
    {food, 22, {{wheatSeed, 5}}},
    {food, 32, {{Item::Truffle, 15}}},
    {food, 58, {{Item::Truffle, 5}, {wheat, 3}}},
    {food, 38, {{Item::Milk, 15}}},
};
// clang-format on

// An everyday dish is learned for what one portion takes.
const std::vector<CraftRecipe> lessons = [] {
    std::vector<CraftRecipe> all;
    // Special dishes are left out because specialLessons has their dearer rows, and the pet treat
    // because it is an item.
    for (const CraftRecipe& dish : kitchen)
        if (dish.makes == food && !dish.isSpecial()) all.push_back({lesson, dish.product, dish.needs});
    return all;
}();

// Food is held to 12 portions at a time: a food room of 20 gives 12, one of 5 gives 5. For an item
// the result turns negative if the bag holds more than the limit, and mostToMake raises that to 0.
int roomFor(const CraftRecipe& recipe) {
    constexpr int portionsInAPot = 12;
    if (recipe.makes == lesson) return 1;
    return recipe.makes == food ? std::min(foodRoom(), portionsInAPot) : mostOfOneThing - itemCount(recipe.product);
}

}  // namespace

std::string CraftRecipe::name() const {
    if (makes == item) return TextSetting::Txt_Item_Lang.at(product);
    return foodName(product);
}

bool CraftRecipe::isSpecial() const { return makes != item && contains(superRecipe, product); }

bool CraftRecipe::isCooked() const { return makes != item || product == Item::SpecialPetTreat; }

std::span<const CraftRecipe> allRecipes(RecipeBook book) {
    // The order must match RecipeBook, whose value is the index.
    const std::span<const CraftRecipe> books[]{potions, kitchen, lessons, specialLessons};
    return books[static_cast<int>(book)];
}

CraftRecipes openRecipes(RecipeBook book) {
    CraftRecipes open;
    // Items are tested first, because knowsRecipe expects a dish and not an item id. For the rest
    // one comparison serves both kinds: a food needs a known recipe, a lesson an unknown one.
    for (const CraftRecipe& recipe : allRecipes(book))
        if (recipe.makes == item || knowsRecipe(recipe.product) == (recipe.makes == food)) open.push_back(&recipe);
    return open;
}

const IngredientSet* GetIngredientsByPotionUID(int potion) {
    const auto found = std::ranges::find(potions, potion, &CraftRecipe::product);
    return found == std::end(potions) ? nullptr : &found->needs;
}

bool knowsRecipe(int dish) { return saved().Recipedata.Get.at(dish) != 0; }

int CalculateMaxCraftableCount(const IngredientSet& needs) {
    // The scarcest ingredient decides, in whole sets: with 20 yellow and 7 blue, needs of 6 and 6
    // give min(3, 1) = 1. A count in the needs must be above 0, as it is divided by.
    int most = mostOfOneThing;
    for (const auto& [uid, count] : needs) most = std::min(most, itemCount(uid) / count);
    return most;
}

int mostToMake(const CraftRecipe& recipe) {
    return std::max(0, std::min(CalculateMaxCraftableCount(recipe.needs), roomFor(recipe)));
}

Refusal whyNotLearnSpecials() {
    if (std::ranges::count(saved().Questdata.RecipeQ, false) > 0) return T::S(1042);  // “Finish all recipe quests...”
    return {};
}

// The first reason that applies is told, so a known lesson is refused before its ingredients are
// counted. Each need is compared with the bag on its own, so a recipe must name an ingredient only
// once.
Refusal whyNotMake(const CraftRecipe& recipe, int count) {
    if (recipe.makes == lesson && knowsRecipe(recipe.product)) return T::S(1035);  // “You already know this recipe.”
    if (recipe.makes == lesson && recipe.isSpecial() && whyNotLearnSpecials()) return whyNotLearnSpecials();
    for (const auto& [uid, each] : recipe.needs)
        // “{name}? Not enough yet!”
        if (itemCount(uid) < each * count) return fill(T::S(217), {{"name", TextSetting::Txt_Item_Lang.at(uid)}});
    if (roomFor(recipe) >= count) return {};
    if (recipe.makes != food) return T::S(1058);        // “You can't take any more.”
    // The count is over the food room or over the 12 portions: with a food room of 20, a count of
    // 13 meets the second.
    return foodRoom() < count ? T::S2(1000) : T::S(3);  // “The fridge is full!” “That's the limit!”
}

bool make(const CraftRecipe& recipe, int count) {
    // The whole check comes before the first takeItem, so a refusal leaves the bag as it was.
    if (refused(whyNotMake(recipe, count))) return false;
    for (const auto& [uid, each] : recipe.needs) std::ignore = takeItem(uid, each * count);
    if (recipe.makes == item) give({Reward::item(recipe.product, count)});
    // Food is given as one reward for each portion, an item as a single reward with its count.
    if (recipe.makes == food) give(Rewards(count, Reward::food(recipe.product)));
    if (recipe.makes == lesson) change(saved().Recipedata).Get.at(recipe.product) = 1;
    return true;
}
