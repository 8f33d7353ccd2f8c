#pragma once

#include <string>
#include <string_view>

namespace server {

// Letters and digits from the system's random source
std::string GenerateRandomString(int length);
inline std::string newSecret() { return GenerateRandomString(43); }  // 256 bits

// SHA-256, in the Base64 of web addresses: what is kept of a token, and the challenge of a PKCE verifier
std::string digestOf(std::string_view secret);

// Takes as long for a near miss as for a far one.
bool sameSecret(std::string_view one, std::string_view other);

// Slow on purpose: scrypt
std::string hashPassword(std::string_view password, std::string_view salt);

std::string toBase64(std::string_view bytes);
std::string toBase64Url(std::string_view bytes);
std::string fromBase64Url(std::string_view text);  // empty when it is none

}  // namespace server
