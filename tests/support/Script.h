#pragma once

#include <filesystem>

#include "Step.h"

struct ScriptLine {
    std::string place;  // file and line
    Words words;
};

// A scenario's steps, one after the other, with its repeats written out and what it includes put in.
std::vector<ScriptLine> readScript(const std::filesystem::path& file);
