#include "server/base/Input.h"

#include <arpa/inet.h>

#include <nlohmann/json.hpp>

#include "engine/base/BoundedJson.h"
#include "server/base/Http.h"

namespace server {

Json parseJson(std::string_view text) {
    if (!isBoundedJson(text)) throw Refused(400, "too-deep");
    Json json = Json::parse(text, nullptr, false);
    const bool cut = text.find('\0') != text.npos;  // where the parser takes it for the end
    if (json.is_discarded() || cut) throw Refused(400, "no-json");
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

std::string addressBytes(const std::string& text) {
    in_addr ipv4;
    const std::string ipv6 = inet_pton(AF_INET, text.c_str(), &ipv4) == 1 ? "::ffff:" + text : text;
    std::string bytes(sizeof(in6_addr), 0);
    return inet_pton(AF_INET6, ipv6.c_str(), bytes.data()) == 1 ? bytes : "";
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
