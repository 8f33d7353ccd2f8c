#pragma once

#include "Step.h"
#include "engine/world/Collider.h"

// What a player sees. Things are named as in their templates, and
//     Panel/Btn_Exit   is one inside another
//     FoodCell_*       are all whose names begin so
//     ~Rice            is a text that says this, or failing that holds it
//     ~Rice/Btn_Buy    is the one nearest to that text
std::vector<Object*> findAll(const std::string& name);
Object& findShown(const std::string& name);        // the first one; fails when there is none
Object* findReachable(const std::string& name);    // the first one that is shown and, if it is a button, can be tapped
std::vector<Object*> allShown(Object& outermost);  // in the order of the tree
std::vector<Object*> buttonsInReach();

// Of all that is shown, one a line: words without room in their box, and placeholders that nobody filled in
std::string faultsOfTexts();

std::string wordsOn(Object& object);  // all that stand on it, in their order and on one line

Area outlineOf(const Object& thing);  // of its first picture; of its ground where it has none

Vec2 pixelOf(const Object& object);
std::string whyOutOfReach(Object& object);  // of a finger; empty when it isn't
std::string whyOutOfReach(Vec2 cell);

// Takes a target off the front of a step's words, and tells its pixel: NAME, "cell 3 -2", or "screen 0.5 0.9" in parts
// of the window from its upper left corner. Fails when no finger reaches it.
Vec2 takeTarget(Words& words);
