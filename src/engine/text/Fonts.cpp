#include "engine/text/Fonts.h"

#include <unicode/uchar.h>

#include <mutex>

#include "engine/text/Font.h"
#include "engine/text/TextBreaks.h"
#include "engine/text/TextLanguage.h"

namespace {

struct Family {
    const char *regular, *bold;
    bool signs = false;  // East Asian ones, in one face a language
};

constexpr Family latin{"truetype/noto/NotoSans-Regular.ttf", "truetype/noto/NotoSans-Bold.ttf"};
constexpr Family eastern{"opentype/noto/NotoSansCJK-Regular.ttc", "opentype/noto/NotoSansCJK-Bold.ttc", true};
constexpr Family emoji{emojiFontFile, emojiFontFile};

// In the order in which they are asked for a letter
constexpr Family families[]{
    latin,
    {"truetype/noto/NotoSansThai-Regular.ttf", "truetype/noto/NotoSansThai-Bold.ttf"},
    {"truetype/noto/NotoSansSymbols-Regular.ttf", "truetype/noto/NotoSansSymbols-Bold.ttf"},
    {"truetype/noto/NotoSansSymbols2-Regular.ttf", "truetype/noto/NotoSansSymbols2-Regular.ttf"},
    eastern,
    emoji,
};

// Opening takes long, so nobody else waits for it.
Font& opened(const Family& family, bool bold, const TextLanguage& language = textLanguage()) {
    static std::mutex mutex;
    static std::map<std::pair<std::string_view, int>, std::unique_ptr<Font>> fonts;
    const char* file = bold ? family.bold : family.regular;
    const int face = family.signs ? language.signForms : 0;
    std::unique_lock lock(mutex);
    if (const auto known = fonts.find({file, face}); known != fonts.end()) return *known->second;
    lock.unlock();
    auto font = std::make_unique<Font>(file, face);
    font->shape(" ");  // the first word makes it read its rules
    lock.lock();
    return *fonts.try_emplace({file, face}, std::move(font)).first->second;
}

// Signs such as ♥ are text, unless U+FE0F after them asks for the picture.
bool isEmoji(char32_t first, std::string_view letter) {
    return letter.find("\uFE0F") != letter.npos ||
           (u_hasBinaryProperty(UChar32(first), UCHAR_EMOJI_PRESENTATION) && !letter.ends_with("\uFE0E"));
}

}  // namespace

Font& fontFor(std::string_view letter, bool bold) {
    const char32_t first = firstSign(letter);
    if (isEmoji(first, letter)) return opened(emoji, bold);
    if (textLanguage().wideDots && (first == U'…' || first == U'—')) return opened(eastern, bold);
    for (auto& family : families)
        if (Font& font = opened(family, bold); font.has(first)) return font;
    return opened(latin, bold);
}

void openFonts() {
    for (auto& family : families)
        for (bool bold : {false, true}) opened(family, bold);
    for (auto& language : textLanguages())
        for (bool bold : {false, true}) opened(eastern, bold, language);
}
