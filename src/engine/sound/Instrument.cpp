/*
 * Turns one note into samples. A row of words sets up the sines, the noise and the envelope. From
 * these play works out a pitch for each block, adds the sines and the noise to one wave, and
 * shapes its loudness last. Nothing is kept between notes, so the same note gives the same wave.
 */
#include "engine/sound/Instrument.h"

#include <cmath>
#include <complex>
#include <numbers>
#include <random>
#include <sstream>
#include <stdexcept>

namespace {

constexpr float fullTurn = 2 * std::numbers::pi_v<float>;
constexpr int block = 32;  // samples for which a pitch stands still

// What is left of a sound from one sample to the next, when it is gone after this time
float fading(float seconds) { return seconds > 0 ? std::exp(-6.9f / (seconds * Instrument::rate)) : 1; }

}  // namespace

Instrument::Instrument(const std::string& row) {
    std::istringstream words(row);
    char slash = 0;
    // Three numbers with slashes between: 2/0.5/1.2 is a sine at twice the pitch, at level 0.5,
    // with 1.2 seconds to fade.
    auto read = [&](Tone& tone) { words >> tone.ratio >> slash >> tone.level >> slash >> tone.seconds; };
    for (std::string word; words >> word;) {
        if (word == "tone") read(tones.emplace_back());
        else if (word == "noise") read(noise), words >> slash >> noiseWidth;
        else if (word == "attack") words >> attack;
        else if (word == "release") words >> release;
        else if (word == "pitch") words >> pitch;
        else if (word == "bend") words >> bend >> slash >> bendSeconds;
        else if (word == "tremble") words >> trembleRate >> slash >> tremble;
        else throw std::runtime_error("an instrument has no " + word);
    }
}

Wave Instrument::play(const Note& note) const {
    Wave wave(static_cast<std::size_t>((note.length + release) * rate));
    const Wave pitches = this->pitches(note, wave.size());
    for (const Tone& tone : tones) ring(wave, tone, pitches);
    if (noise.level > 0) blow(wave, pitches);
    shape(wave);
    return wave;
}

Wave Instrument::pitches(const Note& note, std::size_t length) const {
    const float from = note.from ? note.from : pitch, to = note.to ? note.to : pitch;
    // One more than the whole blocks, so that i / block stays in range for the last samples and
    // front() exists even for an empty wave.
    Wave pitches(length / block + 1);
    for (std::size_t i = 0; i < pitches.size(); ++i) {
        const float time = static_cast<float>(i) * block / rate;
        // Equal times cover equal intervals: from 220 to 440 the slide passes 311 halfway. During
        // the release it stays at its goal.
        const float slide = std::pow(to / from, std::min(time / static_cast<float>(note.length), 1.f));
        const float bent = std::pow(bend, std::exp(-time / bendSeconds));
        const float trembling = 1 + tremble * std::min(time * 3, 1.f) * std::sin(time * trembleRate * fullTurn);
        pitches[i] = from * slide * bent * trembling;
    }
    return pitches;
}

// A pointer that turns once for each swing, and gets shorter. High tones fade sooner.
void Instrument::ring(Wave& wave, const Tone& tone, const Wave& pitches) const {
    if (pitches.front() * tone.ratio > rate * 0.4f) return;
    const float shrink = fading(tone.seconds * std::sqrt(440 / pitches.front()));
    std::complex<float> pointer(tone.level, 0), turn;
    for (std::size_t i = 0; i < wave.size(); ++i) {
        if (i % block == 0) turn = std::polar(shrink, fullTurn * pitches[i / block] * tone.ratio / rate);
        // Both parts come from the old pointer before it is replaced. It goes on across blocks, so
        // a new pitch changes its speed without a jump.
        pointer = {pointer.real() * turn.real() - pointer.imag() * turn.imag(),
                   pointer.real() * turn.imag() + pointer.imag() * turn.real()};
        wave[i] += pointer.imag();
    }
}

// Noise, of which a filter leaves what lies around the pitch
void Instrument::blow(Wave& wave, const Wave& pitches) const {
    std::minstd_rand random;
    const float shrink = fading(noise.seconds);
    float low = 0, band = 0, level = noise.level, step = 0;
    for (std::size_t i = 0; i < wave.size(); ++i, level *= shrink) {
        // The cap holds step below 1, as the filter can swing up without end when step gets too
        // large.
        if (i % block == 0)
            step = 2 * std::sin(std::min(pitches[i / block] * noise.ratio / rate, 0.16f) * fullTurn / 2);
        const float hiss = 2 * static_cast<float>(random()) / static_cast<float>(std::minstd_rand::max()) - 1;
        low += step * band;
        band += step * (hiss - low - noiseWidth * band);
        wave[i] += band * level;
    }
}

void Instrument::shape(Wave& wave) const {
    for (std::size_t i = 0; i < wave.size(); ++i) {
        // begun starts at 0 and left ends at 1. With the default values the sound rises for 64
        // samples and falls for the last 3200, which play added after the note's length.
        const auto begun = static_cast<float>(i), left = static_cast<float>(wave.size() - i);
        wave[i] *= std::min(begun / (attack * rate), 1.f) * std::min(left / (release * rate), 1.f);
    }
}
