#pragma once

#include "hub/floor/Telling.h"

// What the player carries. All changes are saved. An entry goes with its last piece.

inline constexpr int mostOfOneThing = 9999;

int itemCount(int uid);
int addItem(int uid, int amount = 1);                  // says how many found room
[[nodiscard]] bool takeItem(int uid, int amount = 1);  // all of them or none

int fishCount(int uid);
int addFish(int uid, int amount = 1);
[[nodiscard]] bool takeFish(int uid, int amount = 1);

int foodCount(int food);  // portions
void addFood(int food);   // also when there is no room: who minds asks before. The open bag shows it
[[nodiscard]] bool takeFood(int food);

// For how many more there is room
int foodRoom();
int petRoom();

Refusal whyNoRoomFor(int item);
Refusal whyNoRoomForFood();
