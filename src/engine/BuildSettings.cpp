/*
 * Looks up one text among the build settings, which are read and parsed once, on first use.
 */
#include "engine/BuildSettings.h"

#include <nlohmann/json.hpp>

#include "engine/SafeFiles.h"

std::string buildSetting(const std::string& name) {
    static const auto settings = nlohmann::json::parse(readFile("assets/build.json"));
    return settings.at(name).get<std::string>();
}
