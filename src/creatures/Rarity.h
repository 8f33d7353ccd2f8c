#pragma once

#include <span>
#include <vector>

// What all creatures of one rarity have in common
struct Rarity {
    std::span<const int> creatures;
    int tier;  // 1 to 4
    int word;
    const char* colour;
    int attack;  // of each copy
    int cost;    // of a summons in the arena
};

std::span<const Rarity> rarities();    // the commonest first
const Rarity& rarityOf(int creature);  // the tin toys have tier 0, and no strength

int attackOf(int creature);         // with all the copies that the player owns
std::vector<int> ownedCreatures();  // the strongest first
