#pragma once

#include <string_view>
#include <vector>

// Where a text may go on in the next line. The end of the text is the last one.
struct LineBreak {
    size_t at;
    bool forced;
    float harm;  // how much it disturbs the reader: 0 after a sentence, 1 within a phrase
};
std::vector<LineBreak> lineBreaks(std::string_view text);
void prepareLineBreaks();  // reads the lists of words that some scripts need. Safe to call from another thread.

// What a reader takes for one letter, whatever it is made of. Line breaks and invisible signs are none.
struct Letter {
    size_t from, to;
};
std::vector<Letter> lettersOf(std::string_view text);

char32_t firstSign(std::string_view text);
