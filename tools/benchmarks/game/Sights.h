#pragma once

#include <functional>
#include <string>
#include <vector>

// A place or a window, and what opens it for a player who stands at home
struct Sight {
    enum Kind { Place, Window } kind;
    std::string name;
    std::function<void()> open;
};

std::vector<Sight> allSights();  // the game is open: it knows its windows
