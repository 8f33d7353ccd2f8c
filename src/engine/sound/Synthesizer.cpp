/*
 * Turns a score into 16-bit samples for two ears. mix lays the waves of all notes over each other,
 * the rooms add their echoes, and close brings the sides to their length. Only then is the
 * loudness measured and the level set, because echoes and folded ends count too, and soften bends
 * the peaks last.
 */
#include "engine/sound/Synthesizer.h"

#include <cmath>
#include <sstream>
#include <stdexcept>

#include "engine/platform/SafeFiles.h"

namespace {

constexpr int rate = Instrument::rate;

// An echo that comes back a little duller each time
struct Echo {
    Wave line;
    std::size_t at = 0;
    float dull = 0;

    explicit Echo(int length) : line(length) {}
    float operator()(float in, float back) {
        // Reads what was written a whole line ago before writing there, which makes the length the
        // delay: 811 samples are 25 milliseconds.
        const float out = line[at];
        dull += (out - dull) * 0.6f;
        line[at] = in + dull * back;
        at = (at + 1) % line.size();
        return out;
    }
};

// The walls around the instruments, one ear at a time
class Room {
   public:
    // The lengths differ so that the echoes don't fall together, and wider sets the two ears
    // apart.
    explicit Room(int wider) : echoes{Echo(811 + wider), Echo(929 + wider), Echo(1033 + wider), Echo(1129 + wider)} {}
    float operator()(float in) {
        float out = 0;
        for (Echo& echo : echoes) out += echo(in, 0.82f);
        return out / 4;
    }

   private:
    std::array<Echo, 4> echoes;
};

// What is heard after the end of a loop is heard at its begin; other sounds end gently.
void close(Wave& side, std::size_t length, bool loops) {
    // A rest longer than the loop goes round several times: 4 seconds are laid over a loop of 1
    // second four times.
    for (std::size_t i = length; i < side.size(); ++i) side[i % length] += side[i];
    side.resize(length);
    const std::size_t fade = loops ? 0 : std::min<std::size_t>(length, rate / 50);
    for (std::size_t i = 0; i < fade; ++i) side[length - 1 - i] *= static_cast<float>(i) / static_cast<float>(fade);
}

// Of the loudest 0.4 seconds, the way ears take it: the lowest tones count less and the high ones more.
float loudness(const Wave& left, const Wave& right) {
    constexpr std::size_t part = rate / 10;
    // Each piece is 0.1 seconds, of both sides together. The 4 more leave room for a last broken
    // piece and for a full window in a short sound.
    std::vector<double> energy(left.size() / part + 4);
    for (auto* side : {&left, &right}) {
        float low = 0, dull = 0;
        for (std::size_t i = 0; i < side->size(); ++i) {
            const float sample = (*side)[i];
            low += (sample - low) * 0.01f;
            dull += (sample - dull) * 0.25f;
            energy[i / part] += std::pow(sample - low + (sample - dull) * 0.6f, 2);
        }
    }
    // Even silence gets some loudness, so that play doesn't divide by zero.
    double loudest = 1e-9;
    for (std::size_t i = 3; i < energy.size(); ++i)
        loudest = std::max(loudest, energy[i - 3] + energy[i - 2] + energy[i - 1] + energy[i]);
    return static_cast<float>(std::sqrt(loudest / (4. * part)));
}

// Leaves soft sounds alone and bends loud ones below the limit.
float soften(float x) {
    const float size = std::abs(x);
    // A size of 1 becomes 0.885 and none gets past 0.95, so the product with 32767 fits in 16
    // bits.
    return size < 0.6f ? x : std::copysign(0.6f + 0.35f * std::tanh((size - 0.6f) / 0.35f), x);
}

}  // namespace

Synthesizer::Synthesizer(const std::filesystem::path& file) {
    std::istringstream lines(readFile(file));
    for (std::string line; std::getline(lines, line);) {
        const std::string name = line.substr(0, line.find(' '));
        // Of two rows with the same name the first one stays.
        if (!name.empty() && name != "#") instruments.emplace(name, line.substr(name.size()));
    }
}

Samples Synthesizer::play(const Score& score) const {
    const auto length = static_cast<std::size_t>(score.length * rate);
    // A loop of 10 seconds is mixed for 14, so that its last notes and echoes can ring on until
    // close folds them back.
    auto [left, right] = mix(score, length + (score.loops ? 4 * rate : 0));

    Room leftWall(0), rightWall(23);
    for (std::size_t i = 0; i < left.size(); ++i) {
        // Taken before either side changes, so that both walls hear the same.
        const float both = left[i] + right[i];
        left[i] += leftWall(both) * score.room;
        right[i] += rightWall(both) * score.room;
    }
    close(left, length, score.loops);
    close(right, length, score.loops);

    // A level of -20 aims at a loudness of 0.1.
    const float gain = std::pow(10.f, score.level / 20) / loudness(left, right);
    Samples samples;
    samples.reserve(length * 2);
    for (std::size_t i = 0; i < length; ++i)
        for (float sample : {left[i], right[i]})
            samples.push_back(static_cast<std::int16_t>(soften(sample * gain) * 32767));
    return samples;
}

Synthesizer::Sides Synthesizer::mix(const Score& score, std::size_t length) const {
    Sides sides{Wave(length), Wave(length)};
    std::map<std::tuple<std::string, float, float, long>, Wave> waves;  // a tune has the same notes again and again
    for (const Note& note : score.notes) {
        const auto instrument = instruments.find(note.instrument);
        if (instrument == instruments.end()) throw std::runtime_error("nobody plays the " + note.instrument);
        // Volume and side aren't in the key, as they are applied below and leave the wave itself
        // alone.
        const auto [place, first] =
            waves.try_emplace({note.instrument, note.from, note.to, std::lround(note.length * rate)});
        Wave& wave = place->second;
        if (first) wave = instrument->second.play(note);

        const auto start = static_cast<std::size_t>(note.start * rate);
        const float onTheRight = (note.side + 1) / 2;
        // The squares of the two shares add up to 1, so a note is as strong on any side; in the
        // middle each gets 0.71. side must lie between -1 and 1.
        const float left = note.volume * std::sqrt(1 - onTheRight), right = note.volume * std::sqrt(onTheRight);
        for (std::size_t i = 0; i < wave.size() && start + i < length; ++i) {
            sides.left[start + i] += wave[i] * left;
            sides.right[start + i] += wave[i] * right;
        }
    }
    return sides;
}
