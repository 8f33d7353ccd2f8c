#pragma once

#include <string>
#include <vector>

// One tone of an instrument. Its pitch slides when it has two.
struct Note {
    std::string instrument;
    float volume = 1, side = 0;  // -1 left, 1 right
    float from = 0, to = 0;      // in hertz; 0 is the instrument's own pitch
    double start = 0, length = 0;
};

// A tune or an effect. It is written as text, and assets/sound/README.md tells how.
struct Score {
    explicit Score(const std::string& text);  // throws std::runtime_error for what makes no sense

    std::vector<Note> notes;
    double length = 0;   // in seconds, like all times
    bool loops = false;  // what rings on at its end is heard at its begin
    float level = -20;   // how loud it is, in decibels
    float room = 0.15f;  // how much of the room one hears
};
