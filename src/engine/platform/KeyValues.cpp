/*
 * Keeps the settings in a map that is read once from a JSON file and written whole after each real
 * change. Reading goes through newest() and falls back on the backup, then on no settings at all;
 * writing goes through writeTogether(). Failures on either way are logged and not thrown.
 * keyValues() ties one such object to the current data folder.
 */
#include "engine/platform/KeyValues.h"

#include <fmt/format.h>

#include <nlohmann/json.hpp>

#include "engine/base/BoundedJson.h"
#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"

using nlohmann::json;

namespace {

json readObject(const std::filesystem::path& file) {
    const std::string text = readFile(file);
    // A text that isBoundedJson() refuses is never parsed: it becomes null and fails the check for
    // an object below.
    auto object = isBoundedJson(text) ? json::parse(text) : json();
    if (!object.is_object()) throw std::runtime_error("not an object");
    return object;
}

// The settings hold the key of the saved game: a missing file is a new player's only when its backup is missing, too.
json readWithBackup(const std::filesystem::path& file) {
    const auto backup = std::filesystem::path(file) += ".bak";
    try {
        const auto latest = newest(file);
        if (!std::filesystem::exists(latest) && !std::filesystem::exists(backup)) return json::object();
        return readObject(latest);
    } catch (const std::exception& error) {
        logWarning(fmt::format("[KeyValues] {}: trying the backup", error.what()));
    }
    try {
        const json object = readObject(backup);
        std::error_code notCopied;
        // The sound backup replaces the bad file at once. Otherwise the next write would keep the
        // bad file as the new backup.
        std::filesystem::copy_file(backup, file, std::filesystem::copy_options::overwrite_existing, notCopied);
        return object;
    } catch (const std::exception& error) {
        logError(fmt::format("[KeyValues] {}: starting without settings", error.what()));
        return json::object();
    }
}

}  // namespace

KeyValues::KeyValues(std::filesystem::path file) : file_(std::move(file)) {
    auto stored = readWithBackup(file_);
    for (auto& [key, value] : stored.items()) {
        // Values of other kinds, such as true or a list, are dropped, and the next write leaves
        // them out of the file.
        if (value.is_string()) values_[key] = value.get<std::string>();
        if (value.is_number_integer()) values_[key] = value.get<int>();
    }
}

std::string KeyValues::text(const std::string& key, const std::string& otherwise) const {
    auto found = values_.find(key);
    // A number stored under the key counts as no text, and gives otherwise as well.
    auto value = found == values_.end() ? nullptr : std::get_if<std::string>(&found->second);
    return value ? *value : otherwise;
}

int KeyValues::number(const std::string& key, int otherwise) const {
    auto found = values_.find(key);
    auto value = found == values_.end() ? nullptr : std::get_if<int>(&found->second);
    return value ? *value : otherwise;
}

void KeyValues::change(const std::string& key, Value value) {
    // Writes only when something differs: setting 3 over 3 returns here, while a new key is
    // written even when its value is 0. The number 3 and the text "3" differ.
    if (auto [place, fresh] = values_.try_emplace(key, value); !fresh && std::exchange(place->second, value) == value)
        return;
    write();
}

void KeyValues::remove(const std::string& key) {
    if (values_.erase(key)) write();
}

void KeyValues::clear() {
    values_.clear();
    write();
}

void KeyValues::write() const {
    try {
        writeTogether(file_.parent_path(), {asFile()});
    } catch (const std::exception& error) {
        // The values stay in memory, and the next write that works carries them all.
        logError(fmt::format("[KeyValues] not written: {}", error.what()));
    }
}

FileText KeyValues::asFile() const {
    json object = json::object();
    for (auto& [key, value] : values_) std::visit([&, name = key](auto& held) { object[name] = held; }, value);
    // Broken UTF-8 is replaced, as dump() would throw on it by default.
    return {file_.filename(), object.dump(2, ' ', false, json::error_handler_t::replace)};
}

FileText KeyValues::fileWith(const std::string& key, const std::string& value) const {
    // Changes a copy: neither this object nor the disk has the new text afterwards.
    auto changed = *this;
    changed.values_[key] = value;
    return changed.asFile();
}

KeyValues& keyValues() {
    static std::unique_ptr<KeyValues> values;
    auto file = dataFolder() / "KeyValues.json";
    // Another data folder brings a new object and destroys the old one, so don't keep the
    // reference across setDataFolder().
    if (!values || values->file() != file) values = std::make_unique<KeyValues>(file);
    return *values;
}
