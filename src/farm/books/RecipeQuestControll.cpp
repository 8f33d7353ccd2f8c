#include "farm/books/RecipeQuestControll.h"

#include "engine/scene/Templates.h"
#include "farm/books/RecipeQuest.h"

void RecipeQuestControll::shown() {
    const auto& cells = object().children();
    for (int group = 0; group < RecipeQuest::groups; ++group) {
        if (group == std::ssize(cells)) templates().create("farm/recipe-quest", object());
        cells[group]->name = "RecipeQuest_" + std::to_string(group);
        cells[group]->get<RecipeQuest>().FirstSetting(group);
        cells[group]->show();
    }
}
