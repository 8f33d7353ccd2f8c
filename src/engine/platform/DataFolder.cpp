/*
 * Holds the path of the folder in use. setDataFolder() creates the folder and runs finishWriting()
 * before it stores the path, so that interrupted writes are dealt with before dataFolder() hands
 * it out.
 */
#include "engine/platform/DataFolder.h"

#include <SDL2/SDL_filesystem.h>
#include <SDL2/SDL_stdinc.h>
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <memory>

#include "engine/platform/SafeFiles.h"

namespace {

std::filesystem::path opened;

}  // namespace

std::filesystem::path usersDataFolder() {
    std::unique_ptr<char, decltype(&SDL_free)> path(SDL_GetPrefPath(nullptr, "dandelion-days"), SDL_free);
    if (!path) throw std::runtime_error("no private data folder");
    return path.get();
}

const std::filesystem::path& dataFolder() {
    if (opened.empty()) setDataFolder(usersDataFolder());
    return opened;
}

void setDataFolder(std::filesystem::path folder) {
    std::filesystem::create_directories(folder);
    finishWriting(folder);
    opened = std::move(folder);
}

// The lock lies on the folder itself, so that it needs no file, and goes with the program however that ends.
bool claimDataFolder(std::filesystem::path folder) {
    std::filesystem::create_directories(folder);
    // The handle stays open on success, since closing it would give up the lock. O_CLOEXEC keeps a
    // program started from here from inheriting it.
    const int handle = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (flock(handle, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK) {
        close(handle);
        // Just the path is stored: finishWriting() could disturb a write of the program that holds
        // the lock.
        opened = std::move(folder);
        return false;
    }
    setDataFolder(std::move(folder));
    return true;
}
