#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <variant>

#include "engine/platform/SafeFiles.h"

// Settings of this device: texts and whole numbers by name. Every change is on disk when the call returns.
class KeyValues {
   public:
    explicit KeyValues(std::filesystem::path file);

    std::string text(const std::string& key, const std::string& otherwise = "") const;
    int number(const std::string& key, int otherwise = 0) const;
    bool has(const std::string& key) const { return values_.contains(key); }

    void set(const std::string& key, const std::string& value) { change(key, value); }
    void set(const std::string& key, int value) { change(key, value); }
    void remove(const std::string& key);
    void clear();

    const std::filesystem::path& file() const { return file_; }

    // The file as it would be with one more text in it, for those who write it together with other files
    FileText fileWith(const std::string& key, const std::string& value) const;

   private:
    using Value = std::variant<int, std::string>;

    void change(const std::string& key, Value value);
    void write() const;
    FileText asFile() const;

    std::filesystem::path file_;
    std::map<std::string, Value> values_;
};

// The settings in the private data folder
KeyValues& keyValues();
