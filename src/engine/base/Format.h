#pragma once

#include <concepts>
#include <cstdint>
#include <initializer_list>
#include <span>
#include <string>
#include <string_view>
#include <utility>
#include <variant>

// A number or a text that goes into a pattern. It only looks at its text.
class Argument {
   public:
    Argument(std::integral auto number) : value(std::int64_t(number)) {}
    Argument(float number) : value(number) {}
    Argument(double number) : value(number) {}
    Argument(const char* text) : value(std::string_view(text)) {}
    Argument(std::string_view text) : value(text) {}
    Argument(const std::string& text) : value(std::string_view(text)) {}

    std::string text(std::string_view form) const;

   private:
    std::variant<std::int64_t, float, double, std::string_view> value;
};

std::string formatted(std::string_view pattern, std::span<const Argument> arguments);

// format("{0:n0} / {1}", 1250, "?") is "1,250 / ?". The forms of numbers:
//   {0}      as short as it can be     1250, 0.1        {0:n1}  thousands grouped, one decimal   1,250.0
//   {0:F1}   one decimal               1250.0           {0:D2}  at least two digits              07
//   {0:0.0#} one or two decimals       0.5, 0.25        Halves go to the even neighbour.
// What is no placeholder of these arguments stays as it is, and arguments are never read as patterns.
// An object, not a function: calls with standard strings would also find a std::format.
inline constexpr struct {
    template <class... T>
    std::string operator()(std::string_view pattern, const T&... arguments) const {
        return formatted(pattern, std::initializer_list<Argument>{arguments...});
    }
} format;

// fill(text, {{"name", name}, {"num", 3}}) puts values in the places of {name} and {num}.
std::string fill(std::string_view text, std::initializer_list<std::pair<std::string_view, Argument>> values);
