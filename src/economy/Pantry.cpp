/*
 * Hands the player dishes and recipes, and draws random ones. A dish goes into the bag while there
 * is room, and its recipe is marked in the save either way, with bubbles telling of both. The
 * draws filter the food table by whether a recipe is known and by what a dish gives, then pick one
 * of what is left.
 */
#include "economy/Pantry.h"

#include "data/records/PotionData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "phone/messages/Messages.h"
#include "world/player/isPlayerState.h"

namespace {

bool known(const FoodTableData& food) { return saved().Recipedata.Get.at(food.uid) > 0; }

// fits is a plain function pointer, so a filter can't capture anything. Returns none when no food
// passes.
int anyFoodThat(bool (*fits)(const FoodTableData&)) {
    std::vector<int> foods;
    for (const FoodTableData& food : TextSetting::FoodInfo)
        if (fits(food)) foods.push_back(food.uid);
    return foods.empty() ? Pantry::none : dice().oneOf(foods);
}

}  // namespace

// none and anyFood are both -1, so a none that came from a draw means a random dish here. Anything
// below -1 is ignored.
void Pantry::GetFood(int food) {
    if (food < anyFood) return;
    if (food == anyFood) food = drawAnyFood();
    if (foodRoom() > 0) {
        addFood(food);
        bubble(Bubble::AtHome, Icon::Yummy, fill(T::S(216), {{"food", foodName(food)}}));  // “For your fridge: {food}!”
        fly(Flight::Food, food, hub().Player_isMe->object());
    } else {
        bubble(Bubble::AtHome, Icon::Recipe, T::S(3));  // “That's the limit!”
    }
    learnRecipe(food);
}

void Pantry::learnRecipe(int food) {
    if (known(TextSetting::FoodInfo.at(food))) return;
    // A count above 0 makes a recipe known, so a second call returns above and tells nothing.
    change(saved().Recipedata).Get.at(food) = 1;
    bubble(Bubble::AtHome, Icon::Recipe, T::S(215));  // “New recipe learned!”
    hub().messages->MessageCount();
}

// Only tells: unlike learnRecipe it marks no recipe as known.
void Pantry::tellOfRecipe(int food) {
    hub().Fanfare->show();
    tell(fill(T::S2(2010), {{"food", foodName(food)}}));  // “New recipe: {food}!”
    hub().messages->MessageCount();
}

int Pantry::GetRandomFood() { return anyFoodThat(known); }

int Pantry::GetRandomRecipe() {
    return anyFoodThat([](const FoodTableData& food) { return !known(food); });
}

int Pantry::GetRandomRecipe_fun() {
    return anyFoodThat([](const FoodTableData& food) { return !known(food) && food.Fun != 0; });
}

int Pantry::GetRandomRecipe_clean() {
    return anyFoodThat([](const FoodTableData& food) { return !known(food) && food.Clean != 0; });
}

int Pantry::GetHandTool() {
    std::vector<int> held;
    std::ranges::copy_if(HandItme_num, std::back_inserter(held), [](int tool) { return itemCount(tool) > 0; });
    return held.empty() ? Item::Smartphone : dice().oneOf(held);
}
