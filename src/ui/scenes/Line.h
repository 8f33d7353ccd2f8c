#pragma once

#include <string>

// What somebody says in a scene: a sentence by its number, or words as they stand
struct Line {
    Line(int sentence);
    Line(std::string words) : words(std::move(words)) {}
    Line(const char* words) : words(words) {}

    std::string words;
};

Line loudly(const Line& line, int size);  // the usual size is 10
