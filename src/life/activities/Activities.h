#pragma once

// What a tap on furniture sets the player to do, for the length of a bar
struct Activity {
    int furniture;
    int kind;  // as the guide hears of it
    int need;
    int (*begin)();  // poses the player, and tells the icon of the bar
    void (*end)();   // what comes of it, beside the need

    static const Activity* at(int furniture);  // none at the bed, and at what is only looked at

    bool needIsFull() const;

    static constexpr int cooking = 0;
};

// The dish of a meal. Sometimes a portion is left over for the bag, and with it comes its recipe.
struct Meal {
    int food = 0;
    bool leftOver = false;
};
Meal drawMeal();
