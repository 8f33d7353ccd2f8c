#pragma once

#include <string>
#include <vector>

#include "engine/sound/Score.h"

using Wave = std::vector<float>;

// Makes a tone from sines and a breath of noise. assets/sound/README.md tells what its row means.
class Instrument {
   public:
    static constexpr int rate = 32000;  // samples a second

    explicit Instrument(const std::string& row);
    Wave play(const Note& note) const;

   private:
    struct Tone {
        float ratio = 1, level = 0, seconds = 0;  // to the pitch of the note; until it has faded, if it does
    };
    Wave pitches(const Note& note, std::size_t length) const;
    void ring(Wave& wave, const Tone& tone, const Wave& pitches) const;
    void blow(Wave& wave, const Wave& pitches) const;
    void shape(Wave& wave) const;

    std::vector<Tone> tones;
    Tone noise;
    float noiseWidth = 1;
    float attack = 0.002f, release = 0.1f;
    float pitch = 440;
    float bend = 1, bendSeconds = 0.05f;  // where its pitch comes from, and how long that takes
    float trembleRate = 0, tremble = 0;   // of the pitch
};
