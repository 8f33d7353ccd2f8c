/*
 * Counts how deep brackets nest outside of strings, and turns down text that is too long or goes
 * deeper than 32.
 */
#include "engine/base/BoundedJson.h"

bool isBoundedJson(std::string_view text) {
    constexpr int deepest = 32;
    if (text.size() > largestJson) return false;
    int depth = 0;
    bool quoted = false;
    for (std::size_t i = 0; i < text.size() && depth <= deepest; ++i) {
        const char sign = text[i];
        // In a string, a backslash skips the next sign, so an escaped quote doesn't end it.
        if (sign == '"') quoted = !quoted;
        else if (quoted) i += sign == '\\';
        else depth += (sign == '[' || sign == '{') - (sign == ']' || sign == '}');
    }
    return depth <= deepest;
}
