/*
 * Builds one row for each recipe group when the window is shown, and gives each row its group
 * number.
 */
#include "farm/books/RecipeQuestControll.h"

#include "engine/scene/Object.h"
#include "farm/books/RecipeQuest.h"
#include "ui/Rows.h"

void RecipeQuestControll::shown() {
    showRows(object(), "farm/recipe-quest", RecipeQuest::groups, [](Object& row, int group) {
        row.name = "RecipeQuest_" + std::to_string(group);
        row.get<RecipeQuest>().FirstSetting(group);
    });
}
