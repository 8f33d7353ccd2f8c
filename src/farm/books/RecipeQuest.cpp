/*
 * Shows one group of seven recipes and gives five costume tickets for knowing them all.
 * FirstSetting picks the group and draws it, and Btn_Get works on that same Kind, so FirstSetting
 * has to run first. The group's number is also its place in the saved RecipeQ, which tells whether
 * the reward has been taken.
 */
#include "farm/books/RecipeQuest.h"

#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "farm/crafting/Recipes.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "quests/QuestControll.h"

namespace {

// word is the number of the group's title among the texts. foods needs all seven numbers: a
// missing one would become 0, which is a food of its own.
struct Group {
    int word;
    std::array<int, 7> foods;

    bool isKnown() const { return std::ranges::all_of(foods, knowsRecipe); }
};
// The order of the rows is tied to the save: moving one would give its reward flag to another
// group.
constexpr std::array<Group, RecipeQuest::groups> table{{{300, {4, 6, 20, 77, 29, 30, 60}},
                                                        {301, {13, 73, 74, 75, 85, 86, 87}},
                                                        {302, {11, 12, 16, 46, 48, 63, 64}},
                                                        {303, {7, 15, 17, 22, 49, 54, 57}},
                                                        {305, {5, 18, 37, 66, 70, 88, 89}},
                                                        {306, {19, 34, 41, 61, 67, 90, 91}},
                                                        {307, {8, 36, 42, 43, 47, 62, 80}},
                                                        {308, {1, 24, 31, 39, 40, 55, 65}},
                                                        {309, {0, 21, 35, 44, 45, 83, 84}},
                                                        {310, {32, 58, 68, 69, 81, 92, 59}}}};

}  // namespace

void RecipeQuest::bind(Binder& b) {
    b("IMG", IMG);
    b("Title", title);
    b("Names", names);
    b("Taken", taken);
    b("Btn_Get", Btn, &RecipeQuest::Btn_Get);
}

void RecipeQuest::FirstSetting(int number) {
    Kind = number;
    const Group& group = table.at(Kind);
    std::vector<std::string> list;
    // Foods and pictures are paired by their order, so at least seven pictures must be bound, or
    // at() throws.
    for (std::size_t place = 0; int food : group.foods) {
        Image& picture = *IMG.at(place++);
        picture.show("FoodSprite", food);
        picture.object().get<Box>().wear("shadow", !knowsRecipe(food));
        list.push_back(format("<nobr>[{0}]</nobr>", knowsRecipe(food) ? foodName(food) : "???"));
    }
    title->set(labelled(T::W(1015), T::W(group.word)));  // “Recipes”
    names->set(listed(list));
    taken->setShown(saved().Questdata.RecipeQ.at(Kind));
    // Once the reward is taken, the mark replaces the button. Until then the button shows, and
    // looks off while a recipe is missing.
    Btn->object().setShown(!taken->shownSelf());
    Btn->wear("off", !group.isKnown());
}

void RecipeQuest::Btn_Get() {
    // The group is tested here again, so a tap on a button that looks off gets a refusal and no
    // tickets.
    if (!table.at(Kind).isKnown())
        return refuse(fill(T::S(217), {{"name",          // “{name}? Not enough yet!”
                                        T::W(1015)}}));  // “Recipes”
    claim(change(saved().Questdata).RecipeQ.at(Kind), {Reward::tickets(RewardKind::CostumeTicket, 5)});
    // Draws the group anew, so that mark and button follow the flag that claim was given.
    FirstSetting(Kind);
    hub().Quest_->RecipeQuestSetting();
}
