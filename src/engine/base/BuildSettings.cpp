/*
 * Serves texts from a JSON file that is parsed at the first call and then stays in memory, changes
 * included.
 */
#include "engine/base/BuildSettings.h"

#include <nlohmann/json.hpp>

#include "engine/platform/SafeFiles.h"

namespace {

nlohmann::json& settings() {
    static auto read = nlohmann::json::parse(readFile("assets/build.json"));
    return read;
}

}  // namespace

std::string buildSetting(const std::string& name) { return settings().at(name).get<std::string>(); }
// Only a setting that exists can be changed; others throw.
void setBuildSetting(const std::string& name, const std::string& value) { settings().at(name) = value; }
