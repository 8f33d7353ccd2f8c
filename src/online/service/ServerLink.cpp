/*
 * Settles which server the game talks to and takes that back at the end. If the settings name
 * none, the constructor starts a server in this process and enters its address, from which the
 * other two settings are then derived. The destructor empties those that still lead to it, so a
 * later link can start afresh.
 */
#include "online/service/ServerLink.h"

#include <iostream>

#include "engine/base/BuildSettings.h"
#include "engine/base/Log.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/Device.h"
#include "online/service/ServerCall.h"
#include "server/Server.h"

namespace fs = std::filesystem;

namespace {

// Out of reach of everything that wipes the data folder
fs::path ownDatabase() {
    // Links are resolved first, so the parent is that of the real folder: for "/x/game" the
    // database lies in "/x/dandelion-days-server".
    const fs::path folder = fs::canonical(dataFolder()).parent_path() / "dandelion-days-server";
    fs::create_directories(folder);
    fs::permissions(folder, fs::perms::owner_all);
    return folder / "dandelion.db";
}

// A failure, also one in preparing the folder, becomes null, and the game goes on without a
// server.
std::unique_ptr<server::Server> startOwn() try {
    return std::make_unique<server::Server>(server::Settings{
        .database = ownDatabase(),
        .operatorToken = operatorToken(),
        .gameVersion = Device::appVersion(),
        .logError = [](const std::string& message) { std::cerr << "server: " + message + "\n"; },
    });
} catch (const std::exception& error) {
    logError(std::string("the game's own server does not start: ") + error.what());
    return nullptr;
}

void setIfEmpty(const std::string& setting, const std::string& address) {
    if (buildSetting(setting).empty()) setBuildSetting(setting, address);
}

}  // namespace

ServerLink::ServerLink() {
    // The right side runs only when no server is named. The address must be set before the lines
    // below, which read it.
    if (!hasServer() && (own = startOwn())) setBuildSetting("server", own->address());
    if (!hasServer()) return;
    setIfEmpty("versionSheet", serverAddress() + "/sheets/version.csv");
    setIfEmpty("timeSource", serverAddress() + "/");
}

ServerLink::~ServerLink() {
    if (!own) return;
    // A setting that leads elsewhere is left alone. The server still exists here, as members are
    // destroyed after this body.
    for (const char* setting : {"server", "versionSheet", "timeSource"})
        if (buildSetting(setting).starts_with(own->address())) setBuildSetting(setting, "");
}
