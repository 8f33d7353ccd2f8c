/*
 * Turns written scores into sound: one synthesizer plays each score in turn, and its samples go
 * out behind a WAV header put together by hand.
 */
#include <fmt/core.h>

#include <chrono>
#include <fstream>

#include "engine/platform/SafeFiles.h"
#include "engine/sound/Synthesizer.h"

// Writes sounds as WAV files, to be listened to: tools/sounds FOLDER assets/sound/effect/1.txt ...
int main(int count, char** arguments) {
    const Synthesizer synthesizer("assets/sound/instruments.txt");
    for (int i = 2; i < count; ++i) {
        const std::filesystem::path file = arguments[i];
        const auto begin = std::chrono::steady_clock::now();
        const Score score(readFile(file));
        const Samples samples = synthesizer.play(score);
        const std::chrono::duration<double> taken = std::chrono::steady_clock::now() - begin;

        // The folder becomes part of the name, so effect/1.txt gives effect-1.wav and equal
        // numbers from other folders stay apart.
        const auto name = file.parent_path().filename().string() + "-" + file.stem().string() + ".wav";
        std::ofstream wav(std::filesystem::path(arguments[1]) / name, std::ios::binary);
        // Writes the lowest bytes first on a little-endian machine, as WAV wants.
        auto put = [&](std::uint32_t number, int bytes) { wav.write(reinterpret_cast<const char*>(&number), bytes); };
        const auto size = static_cast<std::uint32_t>(samples.size() * sizeof samples[0]);
        // The 36 is the header after its first 8 bytes; then come PCM, two channels, 4 bytes a
        // frame and 16 bits.
        wav << "RIFF", put(size + 36, 4), wav << "WAVEfmt ", put(16, 4), put(1, 2), put(2, 2);
        put(Instrument::rate, 4), put(Instrument::rate * 4, 4), put(4, 2), put(16, 2), wav << "data", put(size, 4);
        wav.write(reinterpret_cast<const char*>(samples.data()), size);
        fmt::print("{}: {:.2f} s, made in {:.0f} ms\n", name, score.length, taken.count() * 1000);
    }
}
