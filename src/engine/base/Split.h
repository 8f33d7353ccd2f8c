#pragma once

#include <string>
#include <string_view>
#include <vector>

// The parts of a text between these signs. Empty parts are left out.
inline std::vector<std::string> split(std::string_view text, std::string_view at = " \t\r\n") {
    std::vector<std::string> parts;
    for (std::size_t start = 0; (start = text.find_first_not_of(at, start)) != text.npos;) {
        const std::size_t end = std::min(text.find_first_of(at, start), text.size());
        parts.emplace_back(text.substr(start, end - start));
        start = end;
    }
    return parts;
}

// And back: joined({"a", "b"}, ", ")
inline std::string joined(const std::vector<std::string>& parts, std::string_view between) {
    std::string text;
    for (const std::string& part : parts) text.append(&part == parts.data() ? "" : between).append(part);
    return text;
}
