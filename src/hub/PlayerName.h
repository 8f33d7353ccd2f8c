#pragma once

#include <string>
#include <string_view>

// A name as the player typed it, with only the letters and digits of the languages that the game speaks. What else was
// typed is dropped without a word.
struct PlayerName {
    explicit PlayerName(std::string_view typed);

    std::string text;
    int letters = 0;
    bool tooLong() const { return letters > 10; }
};
