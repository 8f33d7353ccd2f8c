#include "data/texts/DateWords.h"

#include <unicode/dtfmtsym.h>

#include "data/texts/TextSetting.h"
#include "engine/text/TextLanguage.h"

std::string monthInLabel(int number) {
    return TextSetting::Langint == Language::English ? TextSetting::GetMonth(number)
                                                     : TextSetting::monthInSentence(number);
}

std::string dayInLabel(int number) {
    if (TextSetting::Langint == Language::English) return TextSetting::GetToday(number);
    UErrorCode error = U_ZERO_ERROR;
    const icu::DateFormatSymbols symbols(icu::Locale(textLanguage().locale), error);
    int count = 0;
    const icu::UnicodeString* days =
        symbols.getWeekdays(count, icu::DateFormatSymbols::FORMAT, icu::DateFormatSymbols::WIDE);
    std::string name;
    return number + 1 < count ? days[number + 1].toUTF8String(name) : TextSetting::GetToday(number);  // from 1 on
}
