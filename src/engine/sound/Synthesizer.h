#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "engine/sound/Instrument.h"

// Left and right in turn
using Samples = std::vector<std::int16_t>;

// Plays scores on the instruments of a file. Safe to use from several threads.
class Synthesizer {
   public:
    explicit Synthesizer(const std::filesystem::path& instruments);
    Samples play(const Score& score) const;

   private:
    struct Sides {
        Wave left, right;
    };
    Sides mix(const Score& score, std::size_t length) const;

    std::map<std::string, Instrument> instruments;
};
