/*
 * Writes numbers in a given form and puts values where a text has braces. Values are found by
 * index in formatted() and by name in fill(); both give their search to replaced(), which parts
 * name and form and lets Argument::text() write the value. Numbers are built with a plain point
 * and commas, and the signs of the language replace them last, so every step before can search for
 * fixed signs.
 */
#include "engine/base/Format.h"

#include <atomic>
#include <charconv>
#include <cmath>

#include "engine/base/NumberSigns.h"

namespace {

// Both signs are stored as one value, so a reader never gets a mix of two languages.
std::atomic<NumberSigns> signs;  // pictures are named on other threads

constexpr size_t longest = 1100;  // the digits of any double, written out

template <class T, class... Precision>
std::string digits(T number, Precision... precision) {
    // Without a precision, to_chars writes the fewest digits that read back as the same number.
    char buffer[longest];
    auto end = std::to_chars(buffer, buffer + longest, number, std::chars_format::fixed, precision...).ptr;
    return {buffer, end};
}

std::string withDecimals(const auto& number, int decimals) {
    // Whole numbers get their decimals as zeros: 5 with two is 5.00.
    if constexpr (std::floating_point<std::decay_t<decltype(number)>>) return digits(double(number), decimals);
    else return std::to_string(number) + (decimals ? "." + std::string(size_t(decimals), '0') : "");
}

size_t pointOf(const std::string& number) { return std::min(number.find('.'), number.size()); }

void group(std::string& number) {
    // Goes left from the point in steps of three: 1234567 gets commas at 4 and at 1. The check for
    // the minus keeps -123 from becoming -,123.
    for (size_t at = pointOf(number); at > 3 && number[at - 4] != '-';) number.insert(at -= 3, ",");
}

void pad(std::string& number, size_t wanted) {
    // The sign isn't counted and stays in front: -5 with three digits is -005.
    const size_t sign = number[0] == '-', whole = pointOf(number) - sign;
    if (whole < wanted) number.insert(sign, wanted - whole, '0');
}

// −0.04 with one decimal is 0.0.
void dropSignOfZero(std::string& number) {
    if (number[0] == '-' && number.find_first_not_of("-0.") == number.npos) number.erase(0, 1);
}

// "0.0#": as many decimals as signs, of which the last may go when they are zeros
std::string likeSample(const auto& number, std::string_view sample) {
    const size_t point = std::min(sample.find('.'), sample.size());
    const auto decimals = sample.substr(std::min(point + 1, sample.size()));
    std::string text = withDecimals(number, int(decimals.size()));
    // For 1.5, "0.0#" first gives 1.50 and then 1.5. A '0' in the sample ends the loop, so that
    // decimal stays. With "0.##", 2 loses both zeros and then its point.
    for (size_t i = decimals.size(); i > 0 && decimals[i - 1] == '#' && text.back() == '0'; --i) text.pop_back();
    if (text.back() == '.') text.pop_back();
    pad(text, point);
    return text;
}

std::string written(const auto& number, std::string_view form) {
    const char kind = form[0];
    if (kind == '0') return likeSample(number, form);

    // A form without a number, such as "n", counts as 0. The limit of 20 keeps even the largest
    // double within the buffer of digits().
    int count = 0;
    std::from_chars(form.data() + 1, form.data() + form.size(), count);
    std::string text = withDecimals(number, kind == 'D' ? 0 : std::min(count, 20));
    if (kind == 'n' || kind == 'N') group(text);
    if (kind == 'D') pad(text, size_t(std::min(count, 20)));
    return text;
}

void putSigns(std::string& number) {
    const NumberSigns wanted = signs;
    // One pass, as the two signs may trade places: 1,250.5 becomes 1.250,5. Replacing one after
    // the other would make them the same.
    for (char& sign : number) {
        if (sign == ',') sign = wanted.thousands;
        else if (sign == '.') sign = wanted.decimals;
    }
}

// Whole numbers as a sentence has them, 1,250; all else as without a form
constexpr std::string_view inASentence = "sentence";

// Calls valueOf with what stands between braces. Where it gives nothing, the braces are part of the text.
template <class ValueOf>
std::string replaced(std::string_view text, ValueOf valueOf, std::string_view usualForm = {}) {
    std::string result;
    for (size_t open; (open = text.find('{')) != text.npos;) {
        result.append(text.substr(0, open));
        text.remove_prefix(open);
        const size_t close = text.find('}');
        const Argument* value = nullptr;
        std::string_view name, form;
        if (close != text.npos) {
            name = text.substr(1, close - 1);
            if (size_t colon = name.find(':'); colon != name.npos) {
                form = name.substr(colon + 1);
                name = name.substr(0, colon);
            }
            value = valueOf(name);
        }
        if (value) result.append(value->text(form.empty() ? usualForm : form));
        else result += '{';
        // After an unknown name only the brace is passed, so in "{a {0}" the inner one is still
        // found.
        text.remove_prefix(value ? close + 1 : 1);
    }
    return result.append(text);
}

}  // namespace

void writeNumbersWith(NumberSigns wanted) { signs = wanted; }

std::string Argument::text(std::string_view form) const {
    return std::visit(
        [&](const auto& content) -> std::string {
            using T = std::decay_t<decltype(content)>;
            if constexpr (std::same_as<T, std::string_view>) {
                return std::string(content);
            } else {
                std::string number;
                // A fraction in a sentence goes on without a form, so it is written as short as
                // possible and keeps its plain point.
                if (form == inASentence) form = std::integral<T> ? "n0" : "";
                if (!form.empty()) number = written(content, form);
                else if constexpr (std::integral<T>) number = std::to_string(content);
                else number = digits(content);
                // Has to come before putSigns(), as it looks for a plain point.
                dropSignOfZero(number);
                if (!form.empty()) putSigns(number);
                return number;
            }
        },
        value);
}

std::string formatted(std::string_view pattern, std::span<const Argument> arguments) {
    return replaced(pattern, [&](std::string_view name) -> const Argument* {
        size_t index = 0;
        auto [end, error] = std::from_chars(name.data(), name.data() + name.size(), index);
        // The whole name must be a number: "0x" or nothing at all is no index.
        const bool known = error == std::errc() && end == name.data() + name.size() && index < arguments.size();
        return known ? &arguments[index] : nullptr;
    });
}

std::string fill(std::string_view text, std::initializer_list<std::pair<std::string_view, Argument>> values) {
    const auto valueOf = [&](std::string_view name) -> const Argument* {
        // The pointer leads into the caller's list, which lives until the call is over.
        for (auto& [known, value] : values)
            if (known == name) return &value;
        return nullptr;
    };
    return replaced(text, valueOf, inASentence);
}
