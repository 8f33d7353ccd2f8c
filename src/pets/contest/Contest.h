#pragma once

// The rules of the pet contest: how well a pet jumps, what a game costs and what it brings

#include <array>
#include <span>
#include <vector>

#include "hub/floor/Rewards.h"

struct PetData;

const PetData* enteredPet();  // none when it is gone; then it is forgotten, too

// In per cent
float loveBonus(float love);
float jumpChance(float love);
bool RollSuccess(float chance);

int playUnseen(float chance);  // one game; says how far it came

Refusal whyNotChoose();  // a pet to enter
Refusal whyNotPlay(int games);
void countGame(int step);  // takes its point; the cards that it has earned wait

struct ContestPrize {
    RewardKind kind;
    std::span<const int> oneOf;  // empty where the kind says it all, and for any food
    int amount;
    int word;  // its name

    Rewards draw() const;
};
struct PrizeTier {
    int fromStep;
    std::array<ContestPrize, 6> prizes;  // each as likely as the next
};
std::span<const PrizeTier> prizeTiers();
Rewards drawPrize(int step);
