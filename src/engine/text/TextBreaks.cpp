/*
 * Finds where a text may go on in the next line, how much each such place disturbs the reader, and
 * which bytes make one letter. ICU proposes the boundaries; lineBreaks() drops those that would
 * tear Korean words or part a minus from its sum, and gives the others a harm by which the layout
 * chooses its rows. All places are byte offsets in the UTF-8 text.
 */
#include "engine/text/TextBreaks.h"

#include <unicode/brkiter.h>
#include <unicode/uscript.h>
#include <unicode/utext.h>

#include <stdexcept>

#include "engine/text/TextLanguage.h"

namespace {

using Iterator = std::unique_ptr<icu::BreakIterator>;

// Runs over the places in a text where the iterator finds a boundary.
void forEachBoundary(icu::BreakIterator& iterator, std::string_view text, auto&& visit) {
    UErrorCode error = U_ZERO_ERROR;
    // Over a UTF-8 UText the iterator counts in bytes, so its places fit the string_view without
    // conversion.
    UText* source = utext_openUTF8(nullptr, text.data(), int64_t(text.size()), &error);
    iterator.setText(source, error);
    for (int at = iterator.first(); at != icu::BreakIterator::DONE; at = iterator.next()) visit(size_t(at));
    utext_close(source);
}

icu::BreakIterator& opened(Iterator& iterator) {
    if (!iterator) throw std::runtime_error("the rules for line breaks are missing");
    return *iterator;
}

icu::BreakIterator& lineIterator(const char* locale) {
    static std::map<std::string_view, Iterator> iterators;
    // The key is only a view, so the locale's characters must outlive the map. Those used here are
    // literals.
    Iterator& iterator = iterators[locale];
    UErrorCode error = U_ZERO_ERROR;
    // A failed attempt leaves null in the map: opened() throws, and the next call tries again.
    if (!iterator) iterator.reset(icu::BreakIterator::createLineInstance(icu::Locale(locale), error));
    return opened(iterator);
}

icu::BreakIterator& letterIterator() {
    static UErrorCode error = U_ZERO_ERROR;
    static Iterator iterator(icu::BreakIterator::createCharacterInstance(icu::Locale::getRoot(), error));
    return opened(iterator);
}

bool isIn(UScriptCode script, char32_t sign) {
    UErrorCode error = U_ZERO_ERROR;
    return uscript_getScript(UChar32(sign), &error) == script;
}

bool isKorean(char32_t sign) { return isIn(USCRIPT_HANGUL, sign); }

char32_t signBefore(std::string_view text, size_t at) {
    UChar32 sign;
    int place = int(at);
    // The macro steps back before it reads, so the place must be above 0. lineBreaks() returns
    // early for 0.
    U8_PREV(text.data(), 0, place, sign);
    return char32_t(sign);
}

// Korean goes on in the next line after a blank only.
bool tearsKorean(std::string_view text, size_t at) {
    const char32_t before = signBefore(text, at), after = firstSign(text.substr(at));
    return before != U' ' && before != U'\u200B' && (isKorean(before) || isKorean(after));
}

// "(3%) -$30": a minus stays with its sum.
bool followsMinus(std::string_view text, size_t at) { return text.substr(0, at).ends_with(" -"); }

// "$12K 480" is one sum.
bool tearsSum(std::string_view text, size_t at) {
    static constexpr std::string_view digits = "0123456789", units = "KMBTQ";
    // In "$12K 480" the place is 5: there stands the 4, and before it the blank, the K and the 2.
    // Three bytes must therefore lie before the place.
    return at >= 3 && at < text.size() && digits.find(text[at]) != digits.npos && text[at - 1] == ' ' &&
           units.find(text[at - 2]) != units.npos && digits.find(text[at - 3]) != digits.npos;
}

std::vector<size_t> phraseEnds(std::string_view text) {
    constexpr auto eastAsian = "ja@lb=strict;lw=phrase";  // knows the words of Chinese, too
    std::vector<size_t> ends;
    // The boundaries come in rising order, as the binary search in lineBreaks() needs. For a
    // language without phrases the list stays empty, and no place counts as within one.
    if (textLanguage().phrases) forEachBoundary(lineIterator(eastAsian), text, [&](size_t at) { ends.push_back(at); });
    return ends;
}

// The last sign before a place, behind the quotes and blanks that may follow it
char32_t lastSign(std::string_view text, size_t at) {
    static constexpr std::u32string_view closing = U" \u200B\"\u201D\u2019」』)）";
    UChar32 sign = 0;
    // The 0 lets the first step happen. Then it goes back while it meets closing signs, so the end
    // of 'Stop!" ' gives the exclamation mark.
    for (int place = int(at); place > 0 && (sign == 0 || closing.find(char32_t(sign)) != closing.npos);)
        U8_PREV(text.data(), 0, place, sign);
    return char32_t(sign);
}

float harmOf(std::string_view text, size_t at) {
    static constexpr std::u32string_view sentenceEnds = U".!?…。！？", pauses = U",;:、，；：";
    const char32_t sign = lastSign(text, at);
    // All of these stay below 1, the harm of a torn phrase, which the layout counts as worse than
    // one more row.
    return sentenceEnds.find(sign) != sentenceEnds.npos ? 0 : pauses.find(sign) != pauses.npos ? 0.08f : 0.15f;
}

// "手放したもの": such a noun says nothing without the words before it.
bool leansOnWordsBefore(std::string_view text, size_t at) {
    static constexpr std::string_view nouns[]{"もの", "こと", "とき", "ところ", "ため", "ほう", "まま", "はず", "わけ"};
    static constexpr std::u32string_view endings = U"たるいなのうくすつぬむぐぶ";
    return endings.find(lastSign(text, at)) != endings.npos &&
           std::ranges::any_of(nouns, [&](auto noun) { return text.substr(at).starts_with(noun); });
}

// "くだ|さい", "見|つけて": the list of phrases ends many within a word. A word that goes on in hiragana is over after
// a particle or an ending of verbs.
bool tearsJapanese(std::string_view text, size_t at) {
    static constexpr std::string_view ends[]{"は", "が", "を", "に", "へ",   "で",   "と",   "も",   "て",
                                             "の", "ね", "よ", "な", "く",   "る",   "た",   "い",   "う",
                                             "す", "ず", "ば", "り", "から", "なら", "たら", "まま", "だけ"};
    static constexpr std::string_view middles[]{"きもの", "さい", "しょ"};  // of いきもの, ください and でしょう
    if (!isIn(USCRIPT_HIRAGANA, firstSign(text.substr(at)))) return false;
    const std::string_view before = text.substr(0, at), after = text.substr(at);
    const char32_t last = signBefore(text, at);
    // Hiragana after a Chinese character is taken as the rest of its word.
    if (isIn(USCRIPT_HAN, last)) return true;
    // Asked first, because り is among the ends and would let this pass below.
    if (before.ends_with("り") && after.starts_with("もの")) return true;  // 贈りもの
    // An end alone is not enough: で is one, yet で|しょう tears a word, which the second list catches.
    return isIn(USCRIPT_HIRAGANA, last) &&
           (std::ranges::none_of(ends, [&](auto end) { return before.ends_with(end); }) ||
            std::ranges::any_of(middles, [&](auto middle) { return after.starts_with(middle); }));
}

// "贈りものを|くれて": the list of phrases knows no end here, but this particle always is one.
bool followsObject(std::string_view text, size_t at) { return text.substr(0, at).ends_with("を"); }

bool isVisible(char32_t sign) {
    // The control class also holds U+200B and U+2060, so these get no letter of their own.
    const int kind = u_getIntPropertyValue(UChar32(sign), UCHAR_GRAPHEME_CLUSTER_BREAK);
    return kind != U_GCB_CONTROL && kind != U_GCB_CR && kind != U_GCB_LF;
}

}  // namespace

std::vector<LineBreak> lineBreaks(std::string_view text) {
    std::vector<LineBreak> found;
    const std::vector<size_t> phrases = phraseEnds(text);
    forEachBoundary(lineIterator(textLanguage().locale), text, [&](size_t at) {
        if (at == 0) return;
        const bool forced = text[at - 1] == '\n', last = at == text.size();
        // Forced breaks and the end must stay, as the layout takes its letters up to these places
        // and would lose the rest. The end has no sign after it, so the tests that read one leave
        // it out.
        if (!forced && !last && (tearsKorean(text, at) || followsMinus(text, at))) return;
        const bool withinPhrase =
            !phrases.empty() && !std::ranges::binary_search(phrases, at) && !followsObject(text, at);
        const bool tears = withinPhrase || tearsSum(text, at) || (!last && tearsJapanese(text, at));
        found.push_back({at, forced, tears ? 1 : leansOnWordsBefore(text, at) ? 0.6f : harmOf(text, at)});
    });
    return found;
}

// The library keeps the lists for all iterators.
void prepareLineBreaks() {
    UErrorCode error = U_ZERO_ERROR;
    // An iterator of its own, since the kept ones are shared without a lock and this may run on
    // another thread.
    const Iterator iterator(icu::BreakIterator::createLineInstance(icu::Locale::getRoot(), error));
    // ICU loads its Thai dictionary when it first has to divide Thai text, not when the iterator
    // is made.
    if (iterator) forEachBoundary(*iterator, "ภาษาไทย", [](size_t) {});
}

std::vector<Letter> lettersOf(std::string_view text) {
    std::vector<Letter> letters;
    size_t from = 0;
    forEachBoundary(letterIterator(), text, [&](size_t at) {
        // The first boundary is 0 and ends nothing. An invisible sign leaves a gap between
        // letters: "a\nb" gives 0 to 1 and 2 to 3.
        if (at > from && isVisible(firstSign(text.substr(from)))) letters.push_back({from, at});
        from = at;
    });
    return letters;
}

char32_t firstSign(std::string_view text) {
    UChar32 sign;
    int next = 0;
    // Reads the first byte before it looks at the length, so the text must not be empty.
    U8_NEXT(text.data(), next, int(text.size()), sign);
    return char32_t(sign);
}
