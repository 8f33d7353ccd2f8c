#pragma once

#include <array>
#include <filesystem>
#include <map>
#include <memory>
#include <string>

#include "engine/base/Workers.h"
#include "engine/sound/Synthesizer.h"

// Where sounds come from. Each source plays one clip at a time.
enum class Source { Music, Effect, Phone, Bottom, Bottom2, Chooser };

// Plays the scores of a folder. They are turned into sound beside the game. Without a sound device, and for tests, it
// only keeps in mind what would be heard.
class Sound {
   public:
    Sound(std::filesystem::path folder, bool audible);
    ~Sound();
    Sound(const Sound&) = delete;
    Sound& operator=(const Sound&) = delete;

    void play(Source source, const std::string& clip, bool loops = false);  // "effect/12"
    void stop(Source source);
    void mute(Source source, bool muted);
    void pause(bool paused);  // all of them

    // Or what was played last, unless it was stopped
    const std::string& playing(Source source) const { return at(source).clip; }
    bool muted(Source source) const { return at(source).muted; }
    double length(const std::string& clip);  // in seconds; 0 for a clip that isn't there

   private:
    struct Clip;
    struct Channel {
        std::string clip;
        bool loops = false, muted = false;
        int voice = 0;  // each has two, so that one clip fades while the next begins
    };

    const Channel& at(Source source) const { return channels[static_cast<int>(source)]; }
    Clip* find(const std::string& name);
    void make(const std::string& name);
    void take(const std::string& name, Clip& clip, Samples samples);
    void start(int source, Clip& clip);

    const std::filesystem::path folder;
    const std::unique_ptr<const Synthesizer> synthesizer;  // none when nobody hears it
    std::array<Channel, 6> channels;
    std::map<std::string, std::unique_ptr<Clip>> clips;
    Workers workers;
};

Sound& sound();
