#include "engine/platform/Assets.h"

#include <filesystem>

namespace fs = std::filesystem;

void findAssets() {
    const fs::path own = fs::read_symlink("/proc/self/exe").parent_path();
    for (fs::path folder = own; folder.has_relative_path(); folder = folder.parent_path())
        if (fs::is_directory(folder / "assets")) return fs::current_path(folder);
    if (!fs::is_directory("assets")) throw std::runtime_error((own / "assets").string() + " is missing");
}
