/*
 * Checks sound from its text form to what a loudspeaker would get. A Score is parsed and its notes
 * written back as text, the Synthesizer turns the scores under assets/sound into samples, and
 * Sound plays small scores from a temporary folder. The SDL driver is chosen by an environment
 * variable, which is set before Sound is made and removed at the end of the test. The assets are
 * looked up relative to the working directory.
 */
#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>

#include "TestFolder.h"
#include "engine/scene/Scene.h"
#include "engine/sound/Sound.h"

namespace {

std::string written(const Score& score) {
    std::string text;
    for (auto& note : score.notes)
        text += note.instrument + " " + std::to_string(std::lround(note.from)) + ">" +
                std::to_string(std::lround(note.to)) + " " + std::to_string(std::lround(note.start * 1000)) + "+" +
                std::to_string(std::lround(note.length * 1000)) + "\n";
    return text;
}

}  // namespace

TEST(Score, IsReadAsItIsWritten) {
    const Score score(
        "# a tune\n"
        "tempo 60\n"
        "voice tune harp .5 -.2\n"
        "part first\n"
        "tune | a4 - | . a4+a5 |\n"
        "part second\n"
        "tune a3>a4 a4/a5\n"
        "drum x .\n"
        "play first second\n");
    // At tempo 60 one step takes half a second here. The dash holds a4 for a second step (0+1000),
    // the dot is silent, and a4+a5 sound together at 1500. The second part begins at 2000, where
    // a3>a4 glides from 220 to 440, and a4/a5 share one step with 250 each.
    EXPECT_EQ(written(score),
              "harp 440>440 0+1000\n"
              "harp 440>440 1500+500\n"
              "harp 880>880 1500+500\n"
              "drum 0>0 2000+500\n"
              "harp 220>440 2000+500\n"
              "harp 440>440 2500+250\n"
              "harp 880>880 2750+250\n");
    EXPECT_EQ(score.length, 3);
    for (const char* line : {"harp h4", "harp c", "harp c44", "harp 4c"})
        EXPECT_THROW(Score{line}, std::runtime_error) << line;
}

// All sounds of the game: no click at an end or between two rounds of a loop, nothing cut off at the top.
TEST(Synthesizer, EverySoundIsClean) {
    const Synthesizer synthesizer("assets/sound/instruments.txt");
    int count = 0;
    for (auto& file : std::filesystem::recursive_directory_iterator("assets/sound")) {
        if (file.path().extension() != ".txt" || file.path().stem() == "instruments") continue;
        std::ifstream stream(file.path());
        const Score score(std::string(std::istreambuf_iterator<char>(stream), {}));
        const Samples samples = synthesizer.play(score);
        ++count;
        // With two interleaved channels, size() - 2 lies in the same channel as front(). In a loop
        // the last sample is followed by the first, so the jump between them is what would be
        // heard.
        const int first = samples.front(), last = samples[samples.size() - 2];
        EXPECT_LT(std::abs(first - last), score.loops ? 1500 : 100) << file.path();
        EXPECT_LT(std::ranges::max(samples), 32000) << file.path();
        EXPECT_GT(std::ranges::max(samples), 1000) << file.path();
    }
    // Has to change with each score that is added or removed. It also fails when the folder held
    // nothing to check.
    EXPECT_EQ(count, 25);
}

struct SoundTest : testing::Test {
    TestFolder folder;

    SoundTest() {
        std::filesystem::create_directory(folder.path / "effect");
        std::ofstream(folder.path / "instruments.txt") << "ping tone 1/1/0\n";
        std::ofstream(folder.path / "effect/1.txt") << "tempo 60\nping a4 a4\n";
        std::ofstream(folder.path / "effect/2.txt") << "gong a4\n";
    }
};

TEST_F(SoundTest, WithoutADeviceItKeepsInMindWhatPlays) {
    // SDL has no driver of this name, so even an audible Sound gets no device, and both rounds
    // must give the same results.
    setenv("SDL_AUDIODRIVER", "nonsense", 1);
    for (bool audible : {false, true}) {
        Scene stage;
        Sound sound(folder.path, audible);
        EXPECT_EQ(sound.length("effect/1"), 1);
        EXPECT_EQ(sound.length("effect/9"), 0);
        sound.play(Source::Effect, "effect/1");
        sound.play(Source::Music, "effect/1", true);
        sound.stop(Source::Music);
        EXPECT_EQ(sound.playing(Source::Effect), "effect/1");
        EXPECT_EQ(sound.playing(Source::Music), "");
    }
    unsetenv("SDL_AUDIODRIVER");
}

// SDL's disk driver writes down what a loudspeaker would get.
TEST_F(SoundTest, PlaysFadesAndMutes) {
    const auto heard = folder.path / "heard.raw";
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", heard.c_str(), 1);
    const auto loudest = [&] {
        std::ifstream stream(heard, std::ios::binary);
        const std::string bytes(std::istreambuf_iterator<char>(stream), {});
        int result = 0;
        for (std::size_t i = 0; i + 1 < bytes.size(); i += 2)
            result = std::max<int>(result, *reinterpret_cast<const std::int16_t*>(&bytes[i]));
        return result;
    };
    for (bool muted : {true, false}) {
        {
            Scene stage;
            Sound sound(folder.path, true);
            sound.mute(Source::Phone, muted);
            sound.play(Source::Phone, "effect/1", true);
            sound.play(Source::Effect, "effect/2");  // nobody plays the gong
            // The sound is written as real time passes, so ticks alone are not enough: 30 delays
            // of 10 ms give it at least 0.3 s.
            for (int i = 0; i < 30; ++i) {
                stage.tick();
                SDL_Delay(10);
            }
        }
        // Sound was destroyed with the block above, so nothing adds to the file while it is read.
        EXPECT_EQ(loudest() == 0, muted);
    }
    unsetenv("SDL_AUDIODRIVER");
}
