#pragma once

#include <string>

class Object;

// In place of the game: a window that says why there is none, until it is closed. Nothing is saved. The details are for
// whoever can help. Returns the program's answer to the system.
int tellWhyNoGame(int sentence, const std::string& details = "");

// What stands in that window
Object& pageWhyNoGame(int sentence, const std::string& details = "");
