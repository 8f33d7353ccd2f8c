#pragma once

#include <string>

// Encrypts the dictionaries of the saved game, such as ItemList::ItemDataDic in "ItemData.json".
struct DictionaryJsonUtility {
    static std::string Encrypt(const std::string& data, const std::string& password);
    static std::string Decrypt(const std::string& encryptedData, const std::string& password);
};
