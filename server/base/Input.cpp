#include "server/base/Input.h"

#include <nlohmann/json.hpp>

#include "server/base/Http.h"

namespace server {

namespace {

constexpr int deepest = 32;

// Copying and writing JSON are recursive, so this is known before there is any.
bool tooDeep(std::string_view text) {
    int depth = 0;
    bool quoted = false;
    for (std::size_t at = 0; at < text.size() && depth <= deepest; ++at) {
        const char sign = text[at];
        if (sign == '\\') ++at;
        else if (sign == '"') quoted = !quoted;
        else if (!quoted) depth += (sign == '{' || sign == '[') - (sign == '}' || sign == ']');
    }
    return depth > deepest;
}

}  // namespace

Json parseJson(std::string_view text) {
    if (tooDeep(text)) throw Refused(400, "too-deep");
    Json json = Json::parse(text, nullptr, false);
    if (json.is_discarded()) throw Refused(400, "no-json");
    return json;
}

std::string textIn(const Json& object, const char* name) {
    const auto member = object.find(name);
    return member != object.end() && member->is_string() ? member->get<std::string>() : "";
}

bool isPlainText(std::string_view text, std::size_t longest) {
    if (text.size() > longest || std::any_of(text.begin(), text.end(), [](unsigned char c) { return c < ' '; }))
        return false;
    try {
        Json(text).dump();
        return true;
    } catch (const Json::type_error&) {
        return false;
    }
}

std::vector<std::string> partsOf(std::string_view text, char separator) {
    std::vector<std::string> parts(1);
    for (const char sign : text) {
        if (sign == separator) parts.emplace_back();
        else parts.back() += sign;
    }
    return parts;
}

}  // namespace server
