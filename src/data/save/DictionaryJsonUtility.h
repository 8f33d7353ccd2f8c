#pragma once

#include <string>

// Loads, saves and encrypts the dictionaries of the saved game, such as ItemList::ItemDataDic in "ItemData.json".
struct DictionaryJsonUtility {
    // The dictionary is empty afterwards when there is no file that opens.
    static void LoadEncryptedJsonData(const std::string& fileName);

    // The file is written at the end of the tick, together with all others that have been marked.
    static void SaveEncryptedJsonData(const std::string& fileName);

    static std::string Encrypt(const std::string& data, const std::string& password);
    static std::string Decrypt(const std::string& encryptedData, const std::string& password);
};
