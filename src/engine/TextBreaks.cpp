/*
 * Finds where UTF-8 text may go on in a new line and where its letters begin and end, with the
 * break iterators of ICU. Both searches run an iterator over the text and keep the byte offsets
 * that pass a test of their own: one drops breaks that would tear Korean words, the other drops
 * signs nobody sees. The iterators are static and are set to each new text, so only one thread at
 * a time may search.
 */
#include "engine/TextBreaks.h"

#include <unicode/brkiter.h>
#include <unicode/uscript.h>
#include <unicode/utext.h>

#include <stdexcept>

#include "engine/TextLanguage.h"

namespace {

using Iterator = std::unique_ptr<icu::BreakIterator>;

// Runs over the places in a text where the iterator finds a boundary.
void forEachBoundary(icu::BreakIterator& iterator, std::string_view text, auto&& visit) {
    UErrorCode error = U_ZERO_ERROR;
    UText* source = utext_openUTF8(nullptr, text.data(), int64_t(text.size()), &error);
    // Over a UText of UTF-8 the iterator counts in bytes, so its boundaries can cut the
    // string_view directly.
    iterator.setText(source, error);
    for (int at = iterator.first(); at != icu::BreakIterator::DONE; at = iterator.next()) visit(size_t(at));
    utext_close(source);
}

icu::BreakIterator& opened(Iterator& iterator) {
    if (!iterator) throw std::runtime_error("the rules for line breaks are missing");
    return *iterator;
}

icu::BreakIterator& lineIterator() {
    static Iterator iterator;
    static const TextLanguage* language = nullptr;
    // Languages are told apart by address, and the iterator is built anew only when another one is
    // in use.
    if (language != &textLanguage()) {
        language = &textLanguage();
        UErrorCode error = U_ZERO_ERROR;
        iterator.reset(icu::BreakIterator::createLineInstance(icu::Locale(language->locale), error));
    }
    return opened(iterator);
}

icu::BreakIterator& letterIterator() {
    static UErrorCode error = U_ZERO_ERROR;
    static Iterator iterator(icu::BreakIterator::createCharacterInstance(icu::Locale::getRoot(), error));
    return opened(iterator);
}

bool isKorean(char32_t sign) {
    UErrorCode error = U_ZERO_ERROR;
    return uscript_getScript(UChar32(sign), &error) == USCRIPT_HANGUL;
}

// Korean goes on in the next line after a blank only.
bool tearsKorean(std::string_view text, size_t at) {
    // Steps back to the first byte of the sign before the break: a Korean syllable has three
    // bytes, so from 3 it goes to 0. The caller must leave out offset 0.
    size_t last = at - 1;
    while (last > 0 && U8_IS_TRAIL(text[last])) --last;
    const char32_t before = firstSign(text.substr(last)), after = firstSign(text.substr(at));
    return before != U' ' && before != U'\u200B' && (isKorean(before) || isKorean(after));
}

bool isVisible(char32_t sign) {
    const int kind = u_getIntPropertyValue(UChar32(sign), UCHAR_GRAPHEME_CLUSTER_BREAK);
    return kind != U_GCB_CONTROL && kind != U_GCB_CR && kind != U_GCB_LF;
}

}  // namespace

std::vector<LineBreak> lineBreaks(std::string_view text) {
    std::vector<LineBreak> found;
    forEachBoundary(lineIterator(), text, [&](size_t at) {
        if (at == 0) return;
        const bool forced = text[at - 1] == '\n';
        if (forced || at == text.size() || !tearsKorean(text, at)) found.push_back({at, forced});
    });
    return found;
}

std::vector<Letter> lettersOf(std::string_view text) {
    std::vector<Letter> letters;
    size_t from = 0;
    forEachBoundary(letterIterator(), text, [&](size_t at) {
        // The start moves on even when a letter is dropped, so a line feed belongs to no
        // neighbour.
        if (at > from && isVisible(firstSign(text.substr(from)))) letters.push_back({from, at});
        from = at;
    });
    return letters;
}

char32_t firstSign(std::string_view text) {
    UChar32 sign;
    int next = 0;
    // The text needs at least one byte, as the first is read unasked.
    U8_NEXT(text.data(), next, int(text.size()), sign);
    return char32_t(sign);
}
