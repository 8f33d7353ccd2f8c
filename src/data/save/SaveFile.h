#pragma once

#include <map>
#include <span>
#include <string>
#include <typeinfo>

// One of the thirty files of the saved game: a record or a dictionary.
struct SaveFile {
    enum Kind { Record, Dictionary };

    std::string name;
    std::string cloudKey;  // its name in the player's node of the cloud
    Kind kind;
    const std::type_info& type;                        // of the record or the dictionary
    std::string (*json)();                             // what the game holds now
    void (*take)(const std::string& json);             // replaces what the game holds
    std::string (*complete)(const std::string& json);  // as the game would hold it, with every field of its own kind

    std::string encrypt(const std::string& text, const std::string& key) const;
    std::string decrypt(const std::string& text, const std::string& key) const;
};

// The JSON of some files
using SaveTexts = std::map<const SaveFile*, std::string>;

std::span<const SaveFile> saveFiles();

const SaveFile& saveFileOf(const std::type_info& type);

// One that is safe to read: not nested deeper than any saved game, nor far larger
bool isJsonObject(const std::string& text);
