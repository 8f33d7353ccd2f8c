#pragma once

// Small pictures that fly to where the thing is kept. They only tell of a change: it is made before.

#include <cstdint>

class Object;

// Each has its family of pictures, its size and its goal.
enum class Flight {
    Gems = 0,
    Money = 1,
    Food = 2,
    Hair = 3,
    Clothes = 4,
    Accessory = 5,
    PetCostume = 6,
    Ticket = 7,  // an emblem, to the phone
    BirdLook = 8,
    Item = 9,
    Found = 10,  // an icon, to the bag
    Stars = 11,
    Score = 12,   // an icon, on the report card
    Points = 13,  // an icon, of an event
    Wage = 14,    // to the middle of the screen
    Pet = 15,     // its head
    Bill = 16,    // to the middle of the screen
    Prize = 17,   // an emblem, large
    Egg = 18,
    Drop = 19,   // an item, from a monster
    Catch = 20,  // an emblem, in the tap games
};

void fly(Flight flight, int picture, Object& from, int pieces = 1);
void fly(Flight flight, int picture, Object& from, Object& to, int pieces = 1);  // to something of one's own screen

void flyMoney(Object& from, int pieces = 5);
void flyGems(Object& from, int pieces = 5);
void flyStars(Object& from, int pieces = 3);

// Without a window: they are kept, and fly.
void giveMoney(std::int64_t amount, Object& from, int pieces = 5);
void giveGems(int gems, Object& from, int pieces = 3);
void giveStars(int stars, Object& from, int pieces = 3);
