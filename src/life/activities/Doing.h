#pragma once

// What the player does at home, whether by a tap or unasked

#include "figures/Stance.h"

inline constexpr int showerIcon = 47, noAccessory = 0;

void takeUp(int icon, Stance stance = Stance::Stands);  // the icon shows over the head
void serve(class Sprite& plate, int food);

// A point for a skill or a hobby, a word about it, and one more for the quests
void practise(int skill);
void practise(int skill, int sentence);
void enjoy(int hobby);
void enjoyLearning(int sentence);  // from a book or the television: it is study, and counts as fun
void enjoyTalking();               // with a housemate or a guest

void restore(int need, int furniture);  // by as much as that piece is good for
