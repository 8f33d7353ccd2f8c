#pragma once

#include <string_view>

inline constexpr std::size_t largestJson = 16 << 20;

// Whether JSON from outside is small and flat enough to be parsed: copying or writing a deep one overflows the stack.
bool isBoundedJson(std::string_view text);
