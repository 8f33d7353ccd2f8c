#include "data/texts/MoneyText.h"

#include <array>
#include <cmath>
#include <vector>

#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"

namespace {

constexpr double uncountable = 0x1p63;

bool inWon() {
    const int lang = TextSetting::Langint;
    return lang == Language::Korean || lang == Language::Chinese || lang == Language::Japanese;
}

// The digits of a whole amount in groups, the lowest first
std::vector<std::string> groups(double amount, std::size_t length, std::size_t most) {
    std::string digits = format("{0:F0}", std::abs(amount));
    std::vector<std::string> found;
    while (!digits.empty()) {
        const bool last = found.size() + 1 == most || digits.size() <= length;
        const std::size_t start = last ? 0 : digits.size() - length;
        found.push_back(digits.substr(start));
        digits.resize(start);
    }
    return found;
}

std::string withoutZeros(const std::string& digits) {
    return digits.substr(std::min(digits.find_first_not_of('0'), digits.size()));
}

std::string dollars(double amount, std::string_view smallForm) {
    constexpr std::array units{"", "K", "M", "B", "T", "Q"};
    amount /= 1000;
    if (amount < 1000) return format(smallForm, amount);
    const auto parts = groups(std::trunc(amount), 3, units.size());
    std::string text;
    for (std::size_t i = parts.size(); i-- > 0;)
        if (const std::string digits = withoutZeros(parts[i]); !digits.empty())
            text += (text.empty() ? "$" : " ") + digits + units[i];
    return text;
}

std::string won(double amount) {
    constexpr int currency = 5;  // the word for it; those for 10^4, 10^8 and so on follow
    amount = std::nearbyint(amount);
    if (amount == 0) return "0" + T::W(currency);
    const auto parts = groups(amount, 4, 6);
    std::string text = amount < 0 ? "-" : "";
    for (std::size_t i = parts.size(); i-- > 0;)
        if (const std::string digits = withoutZeros(parts[i]); !digits.empty())
            text += digits + (i > 0 ? T::W(currency + static_cast<int>(i)) : "");
    return text + T::W(currency);
}

bool countable(double amount) { return amount <= uncountable; }

}  // namespace

std::string isMoneyControll(double amount) {
    if (!countable(amount)) return T::W(363);  // “Countless”
    return inWon() ? won(amount) : dollars(amount, "${0:0.##}");
}

std::string isMoneyControll_f2(double amount) { return inWon() ? won(amount) : dollars(amount, "${0:0.###}"); }

std::string isMoneyControll_ManWon(double amount) {
    constexpr double man = 10000;
    if (!inWon() || !countable(amount)) return isMoneyControll(amount);
    if (amount < man) return format("{0:F0}", std::trunc(amount)) + T::W(5);  // “money”
    return won(std::floor(amount / man) * man);
}

std::string withSums(std::string text) {
    constexpr std::string_view sign = "{money:";
    for (std::size_t start; (start = text.find(sign)) != text.npos;) {
        const double amount = std::atof(text.c_str() + start + sign.size());
        text.replace(start, text.find('}', start) + 1 - start, isMoneyControll(amount));
    }
    return text;
}
