#pragma once

#include "engine/scene/Component.h"

// Foods, recipes and tools that the player carries.
class Pantry : public Component {
   public:
    static constexpr int none = -1, anyFood = -1;

    // A dish was cooked or found: it goes into the bag if there is room, and its recipe is learned either way.
    void GetFood(int food);
    static void learnRecipe(int food);   // and tells of it, unless it is known
    static void tellOfRecipe(int food);  // one that was paid for or brought home: with a fanfare

    static int GetRandomFood();  // of those whose recipes are known, or none

    // A recipe that isn't known yet, or none
    static int GetRandomRecipe();
    static int GetRandomRecipe_fun();
    static int GetRandomRecipe_clean();

    static int GetHandTool();  // one of those in the bag, or the phone
};
