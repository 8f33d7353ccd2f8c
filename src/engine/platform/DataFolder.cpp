#include "engine/platform/DataFolder.h"

#include <SDL2/SDL_filesystem.h>
#include <SDL2/SDL_stdinc.h>

#include <memory>

#include "engine/platform/SafeFiles.h"

namespace {

std::filesystem::path opened;

std::filesystem::path usersFolder() {
    std::unique_ptr<char, decltype(&SDL_free)> path(SDL_GetPrefPath(nullptr, "dandelion-days"), SDL_free);
    if (!path) throw std::runtime_error("no private data folder");
    return path.get();
}

}  // namespace

const std::filesystem::path& dataFolder() {
    if (opened.empty()) setDataFolder(usersFolder());
    return opened;
}

void setDataFolder(std::filesystem::path folder) {
    std::filesystem::create_directories(folder);
    finishWriting(folder);
    opened = std::move(folder);
}
