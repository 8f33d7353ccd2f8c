/*
 * Turns a password into an AES key and start, and with them encrypts dictionaries to Base64 and
 * back. The start is not stored in the file but derived again, so password and salt must both be
 * the same for a file to open.
 */
#include "data/save/DictionaryJsonUtility.h"

#include <openssl/evp.h>

#include <map>
#include <mutex>
#include <stdexcept>

#include "data/save/Aes.h"
#include "engine/base/BuildSettings.h"

namespace {

struct Derived {
    AesKey key;
    AesStart start;
};
static_assert(sizeof(Derived) == 48);

Derived derive(const std::string& password) {
    auto salt = buildSetting("salt");
    Derived derived;
    // Fills the struct in one go: the first 32 of the 48 bytes are the key, the other 16 the
    // start. The assertion above rules out gaps between them.
    if (!PKCS5_PBKDF2_HMAC_SHA1(password.data(), static_cast<int>(password.size()),
                                reinterpret_cast<const unsigned char*>(salt.data()), static_cast<int>(salt.size()),
                                1000, sizeof derived, reinterpret_cast<unsigned char*>(&derived)))
        throw std::runtime_error("no key for this password");
    return derived;
}

// Deriving takes longer than all the rest of a save, and there are only a few passwords.
const Derived& derivedFrom(const std::string& password) {
    static std::mutex mutex;  // files are encrypted in the background
    static std::map<std::string, Derived> known;
    // Held while deriving too, so two threads never derive the same password twice.
    std::lock_guard lock(mutex);
    auto found = known.find(password);
    if (found == known.end())
        found = known.emplace(password, derive(password.empty() ? buildSetting("passPhrase") : password)).first;
    // Valid after the lock is gone: a map doesn't move its entries, and none is erased.
    return found->second;
}

}  // namespace

std::string DictionaryJsonUtility::Encrypt(const std::string& data, const std::string& password) {
    auto& [key, start] = derivedFrom(password);
    return toBase64(encryptAes(data, key, start));
}

std::string DictionaryJsonUtility::Decrypt(const std::string& encryptedData, const std::string& password) {
    auto& [key, start] = derivedFrom(password);
    return decryptAes(fromBase64(encryptedData), key, start);
}
