#pragma once

// Ways that many habits go. Each answers false when the game doesn't let the player get there: a button is missing or
// switched off, the purse is too light, a lesson has taken over.

#include "hub/floor/Things.h"
#include "hub/floor/Windows.h"
#include "life/Life.h"

bool press(Life& life, Ref<Object> button);  // after scrolling to it
bool press(Life& life, const std::string& name);
bool pressAny(Life& life, const std::string& name);
bool pressInTurn(Life& life, const Words& names);
void scrollOn(Life& life, const std::string& list);  // by most of its height

std::string iconOf(PhoneApp app);
bool openApp(Life& life, PhoneApp app);
bool openShortcut(Life& life, const std::string& icon);  // "Potion" for Btn_GoBuffApp_Potion
bool goOut(Life& life, const std::string& way);          // "Farm" for Btn_GoFarm
bool walkTo(Life& life, Vec2 place);                     // of the world; a door, a talk or a window may end the walk
bool walkToNearest(Life& life, const std::string& name);
bool visit(Life& life, Vec2 door, const std::string& keeper);

void hearOut(Life& life);   // all that has come up
bool rewarded(Life& life);  // the reward window has come, and is put away

bool canSpare(Life& life, Price price);             // and still pay the bills
bool buyWare(Life& life, const std::string& ware);  // one piece of that row of a shop
bool buyAnyWare(Life& life, const std::string& list);
bool drawWithTickets(Life& life, const std::string& button);  // as many as go at once
bool chooseAny(Life& life);                                   // in the chooser
bool claimAll(Life& life, const std::string& list);           // of its quests that are ready

// The cell of a list, or of the quick bar, that shows one of these items
Object* cellOf(const std::string& list, std::span<const int> items);
