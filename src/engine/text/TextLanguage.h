#pragma once

#include <span>
#include <string_view>

#include "engine/base/NumberSigns.h"

// What the reader's language changes about the look of texts and numbers
struct TextLanguage {
    std::string_view code;
    const char* locale;         // whose rules break lines
    int signForms;              // the face in the font collection of East Asian signs
    bool stackedMarks = false;  // which need room above their letters
    bool phrases = false;       // without blanks between them, and better not torn
    bool wideDots = false;      // … and — are as wide as a sign and stand in the middle
    NumberSigns numbers{};
};

const TextLanguage& textLanguage();
std::span<const TextLanguage> textLanguages();

// "JPN", as in the text tables. Texts that stand already must be laid out again.
void setTextLanguage(std::string_view code);
