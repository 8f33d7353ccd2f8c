#pragma once

#include <string_view>

class Font;

inline constexpr const char* emojiFontFile = "truetype/noto/NotoColorEmoji.ttf";

// The font that shows a letter, in the forms of the reader's language. Files are opened when they are first needed.
Font& fontFor(std::string_view letter, bool bold);

void openFonts();  // all of them, for every language, now. Safe to call from another thread.
