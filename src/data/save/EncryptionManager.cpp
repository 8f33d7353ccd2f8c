/*
 * Encrypts a record's JSON under the SHA-256 of a text, which is just as long as an AES key
 * whatever the length of the text. Each call draws a new random start and puts it before the
 * encrypted bytes, where decrypting finds it.
 */
#include "data/save/EncryptionManager.h"

#include <openssl/rand.h>
#include <openssl/sha.h>

#include <stdexcept>

#include "data/save/Aes.h"

namespace {

AesKey GetKeyFromUuid(const std::string& uuid) {
    AesKey key;
    SHA256(reinterpret_cast<const unsigned char*>(uuid.data()), uuid.size(), key.data());
    return key;
}

}  // namespace

std::string EncryptionManager::EncryptJson(const std::string& jsonData, const std::string& uuid) {
    AesStart start;
    if (RAND_bytes(start.data(), start.size()) != 1) throw std::runtime_error("no random bytes");
    std::string bytes(start.begin(), start.end());
    return toBase64(bytes + encryptAes(jsonData, GetKeyFromUuid(uuid), start));
}

std::string EncryptionManager::DecryptWithKey(const std::string& encryptedData, const std::string& key) {
    auto bytes = fromBase64(encryptedData);
    AesStart start;
    // The 16 bytes of the start must be there before they are copied.
    if (bytes.size() < start.size()) throw std::runtime_error("cut short");
    std::copy_n(bytes.begin(), start.size(), start.begin());
    return decryptAes(std::string_view(bytes).substr(start.size()), GetKeyFromUuid(key), start);
}
