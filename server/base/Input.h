#pragma once

#include <nlohmann/json_fwd.hpp>
#include <string>
#include <string_view>
#include <vector>

// What strangers send is read here.
namespace server {

using Json = nlohmann::json;

// Refuses what is no JSON, or nested too deeply.
Json parseJson(std::string_view text);

// The member, or an empty text where it is none or there is no object
std::string textIn(const Json& object, const char* name);

// UTF-8 without control characters, and no longer than so many bytes
bool isPlainText(std::string_view text, std::size_t longest);

// An IP address in bytes, empty when it is none. IPv4 is written as a part of IPv6, as it comes to a server that
// listens to both: 127.0.0.1 and ::ffff:127.0.0.1 are one.
std::string addressBytes(const std::string& text);

// Empty parts stay.
std::vector<std::string> partsOf(std::string_view text, char separator);

}  // namespace server
