/*
 * Holds a fixed table of languages and a pointer to the one in use, at first English. Setting a
 * language moves the pointer and then passes on its signs for numbers.
 */
#include "engine/text/TextLanguage.h"

#include <atomic>

namespace {

// Faces in the East Asian font files; languages without such signs of their own take the Korean
// one.
constexpr int japanese = 0, korean = 1, traditionalChinese = 3;
constexpr NumberSigns pointsAndComma{'.', ','};

constexpr TextLanguage languages[]{
    {.code = "ENG", .locale = "en", .signForms = korean},
    {.code = "KOR", .locale = "ko", .signForms = korean},
    {.code = "TAI", .locale = "th", .signForms = korean, .stackedMarks = true},
    {.code = "IND", .locale = "id", .signForms = korean, .numbers = pointsAndComma},
    {.code = "CHT", .locale = "zh_Hant", .signForms = traditionalChinese, .phrases = true, .wideDots = true},
    {.code = "JPN", .locale = "ja@lb=strict", .signForms = japanese, .phrases = true, .wideDots = true},
    {.code = "PTB", .locale = "pt", .signForms = korean, .numbers = pointsAndComma},
    {.code = "SPA", .locale = "es", .signForms = korean},
    {.code = "FIL", .locale = "fil", .signForms = korean},
    {.code = "VIE", .locale = "vi", .signForms = korean, .stackedMarks = true, .numbers = pointsAndComma},
};

// The entries are constant, so a reader on any thread sees one language whole, the old or the new.
std::atomic<const TextLanguage*> current = &languages[0];  // fonts are also opened on another thread

}  // namespace

const TextLanguage& textLanguage() { return *current; }
std::span<const TextLanguage> textLanguages() { return languages; }

void setTextLanguage(std::string_view code) {
    for (auto& language : languages)
        if (language.code == code) current = &language;
    writeNumbersWith(current.load()->numbers);
}
