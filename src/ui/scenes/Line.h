#pragma once

#include <string>
#include <vector>

// What somebody says in a scene: a sentence by its number, or words as they stand
struct Line {
    Line(int sentence);
    Line(std::string words) : words(std::move(words)) {}
    Line(const char* words) : words(words) {}

    std::string words;
};

Line loudly(const Line& line, int size);  // the usual size is 10

std::vector<std::string> sentences(int first, int last);  // both, and all between
