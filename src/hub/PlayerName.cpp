#include "hub/PlayerName.h"

#include <unicode/normalizer2.h>
#include <unicode/uniset.h>
#include <unicode/unistr.h>

// Some keyboards send a letter and its accent apart: they are put together first.
PlayerName::PlayerName(std::string_view typed) {
    UErrorCode status = U_ZERO_ERROR;
    static const icu::UnicodeSet allowed(
        u"[0-9a-zA-Z\uAC00-\uD7A3\u0E00-\u0E7F\u4E00-\u9FFF\u3040-\u30FF\u31F0-\u31FF\u00C0-\u024F\u1E00-\u1EFF]",
        status);
    const auto& whole = *icu::Normalizer2::getNFCInstance(status);
    const auto signs =
        whole.normalize(icu::UnicodeString::fromUTF8({typed.data(), static_cast<int>(typed.size())}), status);
    icu::UnicodeString kept;
    for (int i = 0; i < signs.length(); i = signs.moveIndex32(i, 1))
        if (allowed.contains(signs.char32At(i))) kept.append(signs.char32At(i));
    kept.toUTF8String(text);
    letters = kept.length();
}
