#pragma once

#include "engine/scene/Object.h"

// The list of the recipe quests, in the quest window
class RecipeQuestControll : public Component {
   public:
    void shown() override;
};
