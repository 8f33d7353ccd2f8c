/*
 * Replaces files so that a crash leaves either the old texts or the new ones. New texts are first
 * flushed to disk as NAME.tmp; for several files a list of their names then makes the write count,
 * and finishList() renames them one by one and removes the list. If the program dies on the way,
 * the next finishList() goes on from the list. One mutex guards writing, finishing and newest();
 * the helpers expect it to be held and don't lock it themselves.
 */
#include "engine/platform/SafeFiles.h"

#include <unistd.h>

#include <cstdio>
#include <memory>
#include <mutex>
#include <sstream>
#include <system_error>

#include "engine/base/BoundedJson.h"
#include "engine/base/Log.h"

namespace fs = std::filesystem;

namespace {

// Names the files whose new texts are complete and wait beside them as NAME.tmp
constexpr auto commitList = "Writing.list";

std::mutex oneWriter;

// Reads errno, so it must be called straight after the call that failed.
[[noreturn]] void fail(const fs::path& path) { throw std::system_error(errno, std::generic_category(), path.string()); }

using OpenFile = std::unique_ptr<std::FILE, int (*)(std::FILE*)>;

OpenFile open(const fs::path& path, const char* mode) {
    OpenFile file(std::fopen(path.c_str(), mode), std::fclose);
    if (!file) fail(path);
    return file;
}

void writeFlushed(const fs::path& path, std::string_view text) {
    auto file = open(path, "wb");
    bool written = std::fwrite(text.data(), 1, text.size(), file.get()) == text.size();
    // fflush() hands the text to the system and fsync() puts it on the disk. Both come before any
    // rename, or a power cut could leave the new name on an incomplete text.
    if (!written || std::fflush(file.get()) != 0 || fsync(fileno(file.get())) != 0) fail(path);
}

void flushFolder(const fs::path& folder) {
    auto handle = open(folder, "r");
    if (fsync(fileno(handle.get())) != 0) fail(folder);
}

fs::path companion(fs::path path, const char* ending) { return path += ending; }

void keepBackup(const fs::path& path) {
    if (!fs::exists(path)) return;
    auto backup = companion(path, ".bak");
    std::error_code refused;
    // A link can't be made over an existing name, so the old backup goes first. The link gives the
    // old text a second name, which stays when the rename takes the first one away.
    fs::remove(backup, refused);
    fs::create_hard_link(path, backup, refused);
    if (refused) fs::copy_file(path, backup, refused);  // some disks know no links
}

// The file is never missing, not even for an instant: a missing file means a new player.
void moveIntoPlace(const fs::path& path) {
    keepBackup(path);
    fs::rename(companion(path, ".tmp"), path);
}

void finishList(const fs::path& folder) {
    if (!fs::exists(folder / commitList)) return;
    std::istringstream names(readFile(folder / commitList));
    // Can be repeated: with A and B listed and A already moved, A.tmp is gone, so only B is moved
    // this time.
    for (std::string name; std::getline(names, name);)
        if (fs::exists(folder / (name + ".tmp"))) moveIntoPlace(folder / name);
    fs::remove(folder / commitList);
    flushFolder(folder);  // or, after a power cut, an old list might meet the new texts of a later write
}

// Holds one name per line, so a name must not contain a line break.
void writeList(const fs::path& folder, const std::vector<FileText>& files) {
    std::string names;
    for (auto& file : files) names += file.name + "\n";
    auto list = folder / commitList;
    writeFlushed(companion(list, ".tmp"), names);
    // From this rename on the new texts count. The list is itself written as .tmp first, so it is
    // never seen half written.
    fs::rename(companion(list, ".tmp"), list);
    flushFolder(folder);
}

// Without the list the new texts count for nothing, so it goes first.
void withdraw(const fs::path& folder, const std::vector<FileText>& files) {
    std::error_code refused;
    fs::remove(folder / commitList, refused);
    // While the list stands, its texts must stay, too: a later finishList() would move whatever is
    // left of them.
    if (refused) return;
    for (auto& file : files) fs::remove(folder / (file.name + ".tmp"), refused);
}

}  // namespace

void writeTogether(const fs::path& folder, const std::vector<FileText>& files) {
    std::lock_guard lock(oneWriter);
    // An earlier list comes first, as the new texts may overwrite .tmp files that still wait for
    // it.
    finishList(folder);
    try {
        for (auto& file : files) writeFlushed(folder / (file.name + ".tmp"), file.text);
        if (files.size() > 1) writeList(folder, files);
    } catch (...) {
        withdraw(folder, files);
        throw;
    }
    // One rename replaces a single file at once, so it needs no list.
    if (files.size() == 1) moveIntoPlace(folder / files[0].name);
    else finishList(folder);
}

void finishWriting(const fs::path& folder) try {
    std::lock_guard lock(oneWriter);
    finishList(folder);
    std::error_code refused;
    // With the list finished, a .tmp file that is left belongs to a write that never came to
    // count.
    for (auto& entry : fs::directory_iterator(folder))
        if (entry.path().extension() == ".tmp") fs::remove(entry.path(), refused);
} catch (const std::system_error& error) {
    logError(std::string("the last write can't be ended: ") + error.what());
}

fs::path newest(const fs::path& file) {
    std::lock_guard lock(oneWriter);
    const fs::path list = file.parent_path() / commitList, waiting = companion(file, ".tmp");
    if (!fs::exists(list) || !fs::exists(waiting)) return file;
    // The line breaks around the name make whole lines match: "a.json" must not be found in
    // "data.json". A .tmp file that isn't listed doesn't count.
    const bool listed = ("\n" + readFile(list)).find("\n" + file.filename().string() + "\n") != std::string::npos;
    return listed ? waiting : file;
}

std::string whatCannotBeRead(const fs::path& folder) {
    // Starts as the folder, so that a folder which can't be opened is named itself.
    fs::path at = folder;
    try {
        for (auto& entry : fs::directory_iterator(folder)) {
            at = entry.path();
            const bool inUse = at.extension() == ".json" || at.extension() == ".bak";
            if (inUse && fs::is_regular_file(at) && fs::file_size(at) < largestJson) readFile(at);
        }
        return "";
    } catch (const std::system_error& error) {
        return at.string() + "\n" + error.code().message();
    }
}

// Reads in parts of 65,536 bytes: a file of 150,000 comes as 65,536, 65,536 and 18,928. fread()
// gives 0 at the end as well as on an error, so ferror() decides afterwards.
std::string readFile(const fs::path& path) {
    auto file = open(path, "rb");
    std::string text;
    char part[1 << 16];
    while (auto length = std::fread(part, 1, sizeof part, file.get())) text.append(part, length);
    if (std::ferror(file.get())) fail(path);
    return text;
}
