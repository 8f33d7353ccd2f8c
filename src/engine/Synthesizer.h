#pragma once

#include <filesystem>
#include <map>
#include <vector>

#include "engine/Score.h"

// Left and right in turn
using Samples = std::vector<std::int16_t>;

// Plays scores on instruments of its own, which are rows of a file: see assets/sound/README.md. Safe to use from
// several threads.
class Synthesizer {
   public:
    static constexpr int rate = 32000;

    explicit Synthesizer(const std::filesystem::path& instruments);
    Samples play(const Score& score) const;

   private:
    struct Tone {
        float ratio, level, seconds;  // to the pitch of the note; until it has faded
    };
    struct Instrument {
        std::vector<Tone> tones;
        Tone noise{};  // around its pitch
        float noiseWidth = 1;
        float attack = 0.002f, release = 0.1f;
        float pitch = 440;
        float bend = 1, bendSeconds = 0.05f;  // where the pitch comes from, and how long that takes
        float trembleRate = 0, tremble = 0;   // of the pitch
    };
    using Wave = std::vector<float>;

    void read(const std::string& line);
    Wave wave(const Note& note) const;

    std::map<std::string, Instrument> instruments;
};
