#pragma once

#include <string>

// Encrypts the records of the saved game. The key is any text, normally a user id.
struct EncryptionManager {
    static std::string EncryptJson(const std::string& jsonData, const std::string& uuid);

    // Throws when the text is damaged or has another key. One wrong key in 256 passes and gives nonsense.
    static std::string DecryptWithKey(const std::string& encryptedData, const std::string& key);
};
