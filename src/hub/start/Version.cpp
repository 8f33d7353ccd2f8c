#include "hub/start/Version.h"

#include <charconv>
#include <stdexcept>

#include "engine/base/Split.h"

namespace {

// Zeros at the end change nothing.
std::vector<int> numbersOf(std::string_view version) {
    std::vector<int> numbers;
    for (const std::string& part : split(version, ".")) {
        const char* end = part.data() + part.size();
        const auto [stop, error] = std::from_chars(part.data(), end, numbers.emplace_back());
        if (stop != end || error != std::errc()) throw std::invalid_argument("no version: " + std::string(version));
    }
    if (numbers.empty() && !version.empty()) throw std::invalid_argument("no version: " + std::string(version));
    while (!numbers.empty() && numbers.back() == 0) numbers.pop_back();
    return numbers;
}

}  // namespace

int CompareVersions(std::string_view current, std::string_view target) {
    const auto order = numbersOf(current) <=> numbersOf(target);
    return order < 0 ? -1 : order > 0;
}
