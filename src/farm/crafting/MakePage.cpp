/*
 * Shows a recipe with its description, its ingredients and a stepper for the number to make.
 * Make1_FirstSetting stores the recipe, fills in the texts and restarts the stepper. Each change
 * of the stepper leads to showIngredients, which multiplies the needs by the new count. The
 * workshop side can then read the result through recipe() and count().
 */
#include "farm/crafting/MakePage.h"

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/FoodHearts.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Stepper.h"

namespace {

// An item is described by its use, with a food label in front if it is cooked. Anything else is
// described by the hearts of the dish it stands for.
std::string describe(const CraftRecipe& recipe) {
    if (recipe.makes == CraftRecipe::Item) {
        const std::string& use = TextSetting::Txt_Item_EX.at(recipe.product);
        return recipe.isCooked() ? format("[{0}] {1}", T::W(28), use) : use;  // “Food”
    }
    std::string hearts;
    // The space comes before each heart, so a dish without hearts leaves just the label and no
    // trailing space.
    for (const std::string& heart : foodHearts(recipe.product)) hearts += " " + heart;
    return format("[{0}]{1}", T::W(124), hearts);  // “Recipe”
}

// In the kitchen only a single portion too many is worth a word.
Stepper::Range portions(const CraftRecipe& recipe) {
    Stepper::Range range{.most = mostToMake(recipe), .warns = Stepper::Warns::Stuck, .unit = T::W(167)};
    if (!recipe.isCooked()) return range;
    // Asking about one more than the maximum yields the reason for the limit. If three can be
    // made, this is why the fourth cannot.
    range.limit = whyNotMake(recipe, range.most + 1).value_or("");
    range.loudest = 1;
    return range;
}

}  // namespace

void MakePage::bind(Binder& b) {
    b("Img_Make1_icon", Img_Make1_icon);
    b("text_Make1_title", text_Make1_title);
    b("text_Make1_Ex", text_Make1_Ex);
    b("text_WhyNot", text_WhyNot);
    b("ObjIngr", ObjIngrList);
    b("HowMany", howMany);
    howMany->onChange = [this](int) { showIngredients(); };
}

int MakePage::count() const { return howMany->value(); }

void MakePage::Make1_FirstSetting(const CraftRecipe& chosen) {
    // Only the address is kept, so the recipe must live as long as it is on show. It has to be set
    // before the stepper begins, because showIngredients reads it.
    onShow = &chosen;
    Img_Make1_icon->show(chosen.makes == CraftRecipe::Item ? "ItemSprite" : "FoodSprite", chosen.product);
    text_Make1_title->set(chosen.name());
    text_Make1_Ex->set(describe(chosen));

    const Refusal whyNot = whyNotMake(chosen);
    text_WhyNot->set(whyNot.value_or(""));
    text_WhyNot->object().setShown(whyNot.has_value());
    // There is nothing to count when the recipe can't be made, nor for a lesson. The stepper still
    // begins anew below, so no count from the recipe before remains behind it.
    howMany->object().setShown(!whyNot && chosen.makes != CraftRecipe::Lesson);
    howMany->begin(portions(chosen));
}

void MakePage::showIngredients() {
    for (std::size_t i = 0; i < ObjIngrList.size(); ++i) {
        Object& cell = *ObjIngrList[i];
        // The cells are a fixed set that is reused: with four cells and two needs, the last two
        // are hidden.
        cell.setShown(i < onShow->needs.size());
        if (i >= onShow->needs.size()) continue;
        const auto [item, each] = onShow->needs[i];
        cell.find("Img")->get<Image>().show("ItemSprite", item);
        cell.find("Name")->get<Text>().set(TextSetting::Txt_Item_Lang.at(item));
        cell.find("Needed")->get<Text>().set(format("×{0:n0}", each * count()));
        cell.find("Owned")->get<Text>().set(format("{0:n0}", itemCount(item)));
        // The mark compares with a single portion, while the text above shows the need for all. At
        // 2 each and a count of 3 the text says ×6, but the mark appears only below 2 owned.
        cell.get<Box>().wear("lacking", itemCount(item) < each);
    }
}
