/*
 * Turns a text of instruments into sounds, and a score into stereo samples. The constructor reads
 * the instruments; play() has wave() make each different note once, mixes the notes by volume and
 * side, adds the room, and folds or fades the end. Loudness is measured after all that, because
 * the gain has to fit the finished mix, and soften() comes last to keep the peaks within 16 bits.
 */
#include "engine/Synthesizer.h"

#include <cmath>
#include <complex>
#include <numbers>
#include <random>
#include <sstream>
#include <stdexcept>

#include "engine/SafeFiles.h"

namespace {

constexpr float fullTurn = 2 * std::numbers::pi_v<float>;
constexpr int block = 32;  // samples for which a pitch stands still

// An echo that comes back a little duller each time
struct Echo {
    std::vector<float> line;
    std::size_t at = 0;
    float dull = 0;

    explicit Echo(int length) : line(length) {}
    float operator()(float in, float back) {
        const float out = line[at];
        // Follows the echo by 60 percent a sample, which smooths the high tones away. What goes
        // back is also multiplied by `back`, and below 1 that makes the echo die out.
        dull += (out - dull) * 0.6f;
        line[at] = in + dull * back;
        at = (at + 1) % line.size();
        return out;
    }
};

// The walls around the instruments, one ear at a time
class Room {
   public:
    // The lengths differ so that the echoes don't fall together, and `wider` sets one ear apart
    // from the other.
    explicit Room(int wider) : echoes{Echo(811 + wider), Echo(929 + wider), Echo(1033 + wider), Echo(1129 + wider)} {}
    float operator()(float in) {
        float out = 0;
        for (Echo& echo : echoes) out += echo(in, 0.82f);
        return out / 4;
    }

   private:
    std::array<Echo, 4> echoes;
};

// Of the loudest 0.4 seconds, the way ears take it: the lowest tones count less and the high ones more.
float loudness(const std::vector<float>& left, const std::vector<float>& right) {
    constexpr std::size_t part = Synthesizer::rate / 10;
    // One slot for each tenth of a second. The four extra ones cover the remainder and give even
    // the shortest sound a full window.
    std::vector<double> energy(left.size() / part + 4);
    for (auto* side : {&left, &right}) {
        float low = 0, dull = 0;
        for (std::size_t i = 0; i < side->size(); ++i) {
            const float sample = (*side)[i];
            // `low` follows slowly and `dull` quickly: taking `low` away weakens the deepest
            // tones, and sample - dull is the high part that counts extra.
            low += (sample - low) * 0.01f;
            dull += (sample - dull) * 0.25f;
            energy[i / part] += std::pow(sample - low + (sample - dull) * 0.6f, 2);
        }
    }
    // Not 0, since play() divides by the result and a silent score would otherwise divide by zero.
    double loudest = 1e-9;
    for (std::size_t i = 3; i < energy.size(); ++i)
        loudest = std::max(loudest, energy[i - 3] + energy[i - 2] + energy[i - 1] + energy[i]);
    return static_cast<float>(std::sqrt(loudest / (4. * part)));
}

// Leaves soft sounds alone and bends loud ones below the limit.
float soften(float x) {
    const float size = std::abs(x);
    // Above 0.6 the curve flattens towards 0.95: 0.95 comes out as about 0.87.
    return size < 0.6f ? x : std::copysign(0.6f + 0.35f * std::tanh((size - 0.6f) / 0.35f), x);
}

}  // namespace

Synthesizer::Synthesizer(const std::filesystem::path& file) {
    std::istringstream lines(readFile(file));
    for (std::string line; std::getline(lines, line);) read(line);
}

void Synthesizer::read(const std::string& line) {
    std::istringstream words(line);
    std::string word;
    if (!(words >> word) || word.starts_with('#')) return;
    // A name that comes up again goes on filling the same instrument, so its tones add up.
    Instrument& made = instruments[word];
    char slash = 0;
    // Reads three numbers with a sign between them, as in 2/0.5/1.5.
    auto tone = [&](Tone& into) { words >> into.ratio >> slash >> into.level >> slash >> into.seconds; };
    while (words >> word) {
        if (word == "tone") tone(made.tones.emplace_back());
        else if (word == "noise") tone(made.noise), words >> slash >> made.noiseWidth;
        else if (word == "attack") words >> made.attack;
        else if (word == "release") words >> made.release;
        else if (word == "pitch") words >> made.pitch;
        else if (word == "bend") words >> made.bend >> slash >> made.bendSeconds;
        else if (word == "tremble") words >> made.trembleRate >> slash >> made.tremble;
        else throw std::runtime_error("instruments: " + word);
    }
}

Synthesizer::Wave Synthesizer::wave(const Note& note) const {
    const auto known = instruments.find(note.instrument);
    if (known == instruments.end()) throw std::runtime_error("no instrument is called " + note.instrument);
    const Instrument& instrument = known->second;
    // The release is added to the note's length, so the sound rings on after the note ends.
    Wave wave(static_cast<std::size_t>((note.length + instrument.release) * rate));
    // A pitch of 0 means that the note names none.
    const float from = note.from ? note.from : instrument.pitch, to = note.to ? note.to : instrument.pitch;
    // One pitch per block, and one more for the remainder: 100 samples need 4.
    std::vector<float> pitch(wave.size() / block + 1);
    for (std::size_t i = 0; i < pitch.size(); ++i) {
        const float time = static_cast<float>(i) * block / rate;
        const float slid = std::min(time / static_cast<float>(note.length), 1.f);
        const float tremble = instrument.tremble * std::min(time * 3, 1.f);
        // The slide goes by equal ratios: halfway from 200 to 800 it is at 400. The bend starts in
        // full and fades to a factor of 1, and the tremble takes a third of a second to reach its
        // strength.
        pitch[i] = from * std::pow(to / from, slid) *
                   std::pow(instrument.bend, std::exp(-time / instrument.bendSeconds)) *
                   (1 + tremble * std::sin(time * instrument.trembleRate * fullTurn));
    }

    for (const Tone& tone : instrument.tones) {
        // Samples can't hold tones above half the rate; those would fold back as false lower ones.
        // The limit stays a little below that.
        if (from * tone.ratio > rate * 0.4f) continue;
        // High tones fade sooner.
        const float seconds = tone.seconds * std::sqrt(440 / from);
        // exp(-6.9) is about 0.001, so a tone sinks to a thousandth within `seconds`. A duration
        // of 0 means that it doesn't fade.
        const float fading = tone.seconds > 0 ? std::exp(-6.9f / (seconds * rate)) : 1;
        std::complex<float> turning(tone.level, 0), turn;
        for (std::size_t i = 0; i < wave.size(); ++i) {
            // Each sample turns the complex number a little further and shrinks it by `fading`;
            // its imaginary part is the sine. A new pitch changes just the step, so the wave goes
            // on without a jump.
            if (i % block == 0) turn = std::polar(fading, fullTurn * pitch[i / block] * tone.ratio / rate);
            turning = {turning.real() * turn.real() - turning.imag() * turn.imag(),
                       turning.real() * turn.imag() + turning.imag() * turn.real()};
            wave[i] += turning.imag();
        }
    }
    if (instrument.noise.level > 0) {
        // Starts from the same seed each time, so a note's noise comes out the same again.
        std::minstd_rand random;
        float low = 0, band = 0, level = instrument.noise.level;
        const float fading = instrument.noise.seconds > 0 ? std::exp(-6.9f / (instrument.noise.seconds * rate)) : 1;
        for (std::size_t i = 0; i < wave.size(); ++i, level *= fading) {
            // A filter that lets through the noise around the pitch; a larger noiseWidth damps it
            // more and widens the band. The cap of 0.16 keeps its two sums from growing without
            // bound.
            const float step =
                2 * std::sin(std::min(pitch[i / block] * instrument.noise.ratio / rate, 0.16f) * fullTurn / 2);
            // Brings the random number to between -1 and 1.
            const float noise = static_cast<float>(random()) / 1073741824.f - 1;
            low += step * band;
            band += step * (noise - low - instrument.noiseWidth * band);
            wave[i] += band * level;
        }
    }

    const float attack = instrument.attack * rate, release = instrument.release * rate;
    for (std::size_t i = 0; i < wave.size(); ++i) {
        // `left` counts down to 1, so the fall takes up just the release that was added to the
        // length.
        const auto begun = static_cast<float>(i), left = static_cast<float>(wave.size() - i);
        wave[i] *= std::min(begun / attack, 1.f) * std::min(left / release, 1.f);
    }
    return wave;
}

Samples Synthesizer::play(const Score& score) const {
    const auto length = static_cast<std::size_t>(score.length * rate);
    // A loop gets four more seconds for what still rings at its end; they are folded back onto the
    // beginning below.
    std::vector<float> left(length + (score.loops ? 4 * rate : 0)), right(left.size());
    std::map<std::tuple<std::string, float, float, long>, Wave> waves;  // a tune has the same notes again and again
    for (const Note& note : score.notes) {
        const auto start = static_cast<std::size_t>(note.start * rate);
        // Brings the side from -1 to 1 into 0 to 1. The square roots keep the power equal wherever
        // the note sits: in the middle, both ears get about 0.71 of the volume.
        const float onTheRight = (note.side + 1) / 2;
        const float l = note.volume * std::sqrt(1 - onTheRight), r = note.volume * std::sqrt(onTheRight);
        // Volume and side aren't part of the key, as they are applied while mixing.
        const auto [place, first] =
            waves.try_emplace({note.instrument, note.from, note.to, std::lround(note.length * rate)});
        Wave& sound = place->second;
        if (first) sound = wave(note);
        for (std::size_t i = 0; i < sound.size() && start + i < left.size(); ++i) {
            left[start + i] += sound[i] * l;
            right[start + i] += sound[i] * r;
        }
    }

    Room leftWall(0), rightWall(23);
    for (std::size_t i = 0; i < left.size(); ++i) {
        const float both = left[i] + right[i];
        left[i] += leftWall(both) * score.room;
        right[i] += rightWall(both) * score.room;
    }

    for (auto* side : {&left, &right}) {
        if (score.loops)
            for (std::size_t i = length; i < side->size(); ++i) (*side)[i % length] += (*side)[i];
        side->resize(length);
        // A fiftieth of a second down to 0 at the last sample, so that the end doesn't click.
        constexpr std::size_t fade = Synthesizer::rate / 50;
        for (std::size_t i = 0; !score.loops && i < std::min(fade, length); ++i)
            (*side)[length - 1 - i] *= static_cast<float>(i) / fade;
    }

    // The level is in decibels: -20 aims at a loudness of 0.1.
    const float gain = std::pow(10.f, score.level / 20) / loudness(left, right);
    Samples samples;
    samples.reserve(length * 2);
    for (std::size_t i = 0; i < length; ++i)
        for (float sample : {left[i], right[i]})
            samples.push_back(static_cast<std::int16_t>(soften(sample * gain) * 32767));
    return samples;
}
