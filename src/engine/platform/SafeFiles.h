#pragma once

#include <filesystem>
#include <string>
#include <vector>

struct FileText {
    std::string name;
    std::string text;
};

// Replaces files of a folder, all or none: killed or without power at any instant, the program finds all the old
// texts or all the new ones when it next opens the folder. Keeps the text before as NAME.bak.
// Throws std::system_error when the disk refuses: the old files are still there then.
void writeTogether(const std::filesystem::path& folder, const std::vector<FileText>& files);

// Ends what a killed program was writing. Comes before the folder is read. Where the disk refuses, it is
// logged and left to the next write.
void finishWriting(const std::filesystem::path& folder);

// Where the text of a file stands: in the file itself, unless a write could not be ended
std::filesystem::path newest(const std::filesystem::path& file);

// Throws std::system_error when the file cannot be read.
std::string readFile(const std::filesystem::path& path);

// The first of a folder's files that is there and refuses to be read, with the reason in a second line. It isn't
// damaged: its owner or the disk is to blame, and what stands in it may be sound.
std::string whatCannotBeRead(const std::filesystem::path& folder);
