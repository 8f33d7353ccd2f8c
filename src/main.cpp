/*
 * Starts the game: it finds the assets, claims the data folder, checks that the save can be read,
 * and then opens the game inside the running app. Whatever is thrown on the way ends in a message
 * box and exit code 1.
 */
#include <SDL_messagebox.h>
#include <fmt/core.h>

#include <optional>

#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/Assets.h"
#include "engine/platform/DataFolder.h"
#include "engine/platform/SafeFiles.h"
#include "hub/Game.h"
#include "hub/start/CannotStart.h"
#include "online/service/ServerLink.h"

int main(int count, char** words) try {
    if (count > 1) {
        fmt::print("usage: {}\nOpens Dandelion Days in a window. It takes no arguments.\n", words[0]);
        return words[1] == std::string_view("--help") ? 0 : 2;
    }
    std::filesystem::current_path(findAssets());
    // Claimed before the save is looked at, so a second copy of the game stops here.
    if (!claimDataFolder(usersDataFolder())) return tellWhyNoGame(1090);  // “The game is already running in...”
    // “Your save is there, but it can't be read. I left everything as it was.”
    if (const auto file = whatCannotBeRead(dataFolder()); !file.empty()) return tellWhyNoGame(1091, file);
    const ServerLink server;
    App app;
    // Declared last, so the game is destroyed before the app and the server link.
    std::optional<Game> game;
    app.run([&] { game.emplace().open(); });
} catch (const std::exception& error) {
    logError(error.what());
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Dandelion Days", error.what(), nullptr);
    return 1;
}
