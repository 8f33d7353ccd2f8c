#pragma once

#include <array>
#include <string>
#include <string_view>

using AesKey = std::array<unsigned char, 32>;
using AesStart = std::array<unsigned char, 16>;

// AES with 256 bits in CBC mode. Both throw when the text, the key or the start doesn't fit.
std::string encryptAes(std::string_view text, const AesKey& key, const AesStart& start);
std::string decryptAes(std::string_view bytes, const AesKey& key, const AesStart& start);

std::string toBase64(std::string_view bytes);
std::string fromBase64(std::string_view text);
