#include "data/texts/DateWords.h"

#include <unicode/dtfmtsym.h>

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/text/TextLanguage.h"

namespace {

using Symbols = icu::DateFormatSymbols;
using Names = const icu::UnicodeString* (Symbols::*)(int32_t&, Symbols::DtContextType, Symbols::DtWidthType) const;

// Written out, as it stands within a sentence
std::string inFull(Names names, int index) {
    UErrorCode error = U_ZERO_ERROR;
    const Symbols symbols(icu::Locale(textLanguage().locale), error);
    int32_t count = 0;
    const icu::UnicodeString* all = (symbols.*names)(count, Symbols::FORMAT, Symbols::WIDE);
    std::string name;
    return index >= 0 && index < count ? all[index].toUTF8String(name) : name;
}

bool shortens() { return TextSetting::Langint == Language::English; }

}  // namespace

std::string monthInSentence(int number) { return inFull(&Symbols::getMonths, number - 1); }

std::string monthInLabel(int number) { return shortens() ? TextSetting::GetMonth(number) : monthInSentence(number); }

std::string dayInLabel(int number) {
    if (shortens()) return TextSetting::GetToday(number);
    std::string name = inFull(&Symbols::getWeekdays, number + 1);  // from 1 on
    if (name.starts_with("Thứ")) name.front() = 't';               // Vietnamese: "Nhiệm vụ thứ Hai"
    return name;
}

std::string weeksInLabel(int count) { return format(T::W(1230), count); }  // “{0}wk”

std::string dateInLabel(std::chrono::month_day date) {
    return format(T::W(1921), monthInLabel(static_cast<int>(static_cast<unsigned>(date.month()))),  // “{1} {0}”
                  static_cast<unsigned>(date.day()));
}
