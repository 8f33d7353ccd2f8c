#include "server/base/Secrets.h"

#include <openssl/crypto.h>
#include <openssl/evp.h>
#include <openssl/rand.h>
#include <openssl/sha.h>

#include <algorithm>
#include <stdexcept>

namespace server {

namespace {

unsigned char* bytesOf(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }
const unsigned char* bytesOf(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }

}  // namespace

std::string GenerateRandomString(int length) {
    constexpr std::string_view signs = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
    std::string text;
    while (std::ssize(text) < length) {
        unsigned char byte = 0;
        if (RAND_bytes(&byte, 1) != 1) throw std::runtime_error("no random numbers");
        if (byte % 64 < signs.size()) text += signs[byte % 64];  // the rest would favour the first signs
    }
    return text;
}

std::string digestOf(std::string_view secret) {
    std::string digest(SHA256_DIGEST_LENGTH, 0);
    SHA256(bytesOf(secret), secret.size(), bytesOf(digest));
    return toBase64Url(digest);
}

bool sameSecret(std::string_view one, std::string_view other) {
    const std::string first = digestOf(one), second = digestOf(other);
    return CRYPTO_memcmp(first.data(), second.data(), first.size()) == 0;
}

std::string hashPassword(std::string_view password, std::string_view salt) {
    constexpr std::uint64_t cost = 1 << 15, blockSize = 8, rounds = 3, memory = 64 << 20;
    std::string hash(32, 0);
    if (EVP_PBE_scrypt(password.data(), password.size(), bytesOf(salt), salt.size(), cost, blockSize, rounds, memory,
                       bytesOf(hash), hash.size()) != 1)
        throw std::runtime_error("scrypt failed");
    return toBase64Url(hash);
}

std::string toBase64(std::string_view bytes) {
    std::string text((bytes.size() + 2) / 3 * 4 + 1, 0);
    text.resize(EVP_EncodeBlock(bytesOf(text), bytesOf(bytes), static_cast<int>(bytes.size())));
    return text;
}

std::string toBase64Url(std::string_view bytes) {
    std::string text = toBase64(bytes);
    std::erase(text, '=');
    std::ranges::replace(text, '+', '-');
    std::ranges::replace(text, '/', '_');
    return text;
}

std::string fromBase64Url(std::string_view text) {
    std::string plain(text), bytes(text.size() + 3, 0);
    std::ranges::replace(plain, '-', '+');
    std::ranges::replace(plain, '_', '/');
    plain.append((4 - plain.size() % 4) % 4, '=');
    if (EVP_DecodeBlock(bytesOf(bytes), bytesOf(plain), static_cast<int>(plain.size())) < 0) return "";
    return bytes.substr(0, text.size() * 3 / 4);
}

}  // namespace server
