#pragma once

#include <string>

#include "hub/floor/Telling.h"

// What a heart is spent on
enum class Draw { Study, Money };

struct Prize {
    int weight;
    int amount;  // points of free study, or money
    int sentence, word;
    int face;
    int card;
    bool won;  // the lowest one is a failure, whatever it pays
};

Refusal whyNotDraw();
const Prize& spendHeart(Draw draw);  // the heart goes and the prize is the player's, in one tick

std::string prizeStory(Draw draw, const Prize& prize);
std::string prizeAmount(Draw draw, const Prize& prize);
