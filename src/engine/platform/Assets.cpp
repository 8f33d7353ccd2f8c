/*
 * Looks for "assets" beside the program file, then climbs towards the root, which isn't tried
 * itself, and falls back on the working folder.
 */
#include "engine/platform/Assets.h"

namespace fs = std::filesystem;

fs::path findAssets() {
    const fs::path own = fs::read_symlink("/proc/self/exe").parent_path();
    for (fs::path folder = own; folder.has_relative_path(); folder = folder.parent_path())
        if (fs::is_directory(folder / "assets")) return folder;
    if (!fs::is_directory("assets")) throw std::runtime_error((own / "assets").string() + " is missing");
    return fs::current_path();
}
