#pragma once

#include <string>
#include <vector>

// What the creature book knows about the rest of life
struct HelpPage {
    int title;  // a word
    const char* picture;
    std::string text;
};
std::vector<HelpPage> helpPages();

std::string aboutRarities();
