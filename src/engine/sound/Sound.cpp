/*
 * Plays clips by name, each on the channels of its source. play notes the name first; if the
 * samples aren't there yet, make has a worker compute them, and take later starts them on the
 * sources that still have that name. Without a synthesizer the names and mutes are kept, but the
 * mixer is left alone.
 */
#include "engine/sound/Sound.h"

#include <SDL_mixer.h>

#include "engine/base/Log.h"
#include "engine/platform/SafeFiles.h"
#include "engine/scene/Scene.h"

namespace {

Sound* current = nullptr;
constexpr int fade = 40;  // milliseconds that a sound takes to end, so that nothing clicks

bool openDevice() {
    // The device is opened in the format of Samples, and the last 0 allows no other, so clips go
    // to the mixer as they are.
    if (Mix_OpenAudioDevice(Instrument::rate, AUDIO_S16SYS, 2, 512, nullptr, 0) == 0) return true;
    logInfo(std::string("no sound: ") + SDL_GetError());
    return false;
}

}  // namespace

struct Sound::Clip {
    explicit Clip(std::string text) : text(std::move(text)) {}

    const std::string text;  // a tune takes milliseconds to read, so that is left to the thread that plays it
    std::optional<double> length;
    Samples samples;  // empty until they are made
    Mix_Chunk chunk{};
    bool asked = false;
};

Sound& sound() { return *current; }

Sound::Sound(std::filesystem::path scores, bool audible)
    : folder(std::move(scores)),
      synthesizer(audible && openDevice() ? new Synthesizer(folder / "instruments.txt") : nullptr) {
    current = this;
    if (!synthesizer) return;
    Mix_AllocateChannels(static_cast<int>(channels.size()) * 2);
    scene().each(Phase::Input, [this] { workers.finish(std::chrono::milliseconds(0)); });
    for (auto& file : std::filesystem::directory_iterator(folder / "effect"))
        make("effect/" + file.path().stem().string());  // a tap isn't answered late
}

Sound::~Sound() {
    // The mixer reads the samples in place, so it closes before the clips are freed. Of the
    // members the workers go first, being declared last, as their tasks use the synthesizer and
    // the clips.
    if (synthesizer) Mix_CloseAudio();
    current = nullptr;
}

Sound::Clip* Sound::find(const std::string& name) {
    // A clip that can't be read stays in the map as null, so it is looked for and warned of only
    // once.
    const auto [place, first] = clips.try_emplace(name);
    if (first) {
        try {
            place->second = std::make_unique<Clip>(readFile(folder / (name + ".txt")));
        } catch (const std::exception& error) {
            logWarning("sound " + name + ": " + error.what());
        }
    }
    return place->second.get();
}

double Sound::length(const std::string& name) {
    Clip* clip = find(name);
    if (!clip) return 0;
    if (!clip->length) clip->length = Score(clip->text).length;
    return *clip->length;
}

void Sound::play(Source source, const std::string& name, bool loops) {
    stop(source);
    Channel& channel = channels[static_cast<int>(source)];
    channel.clip = name;
    channel.loops = loops;
    if (Clip* clip = find(name); clip && !clip->samples.empty()) start(static_cast<int>(source), *clip);
    else make(name);
}

void Sound::make(const std::string& name) {
    Clip* clip = find(name);
    // asked is set last, when there is something to make, and never taken back: nothing is made
    // twice, not even after an error.
    if (!synthesizer || !clip || std::exchange(clip->asked, true)) return;
    workers.add([this, name, clip]() -> Workers::LastStep {
        try {
            auto samples = std::make_shared<Samples>(synthesizer->play(Score(clip->text)));
            return [this, name, clip, samples] { take(name, *clip, std::move(*samples)); };
        } catch (const std::exception& error) {
            return [name, what = std::string(error.what())] { logWarning("sound " + name + ": " + what); };
        }
    });
}

// Whoever waits for the clip plays it now.
void Sound::take(const std::string& name, Clip& clip, Samples samples) {
    clip.samples = std::move(samples);
    // The 0 tells the mixer that it doesn't own the memory, and the length is in bytes. samples
    // must not change while the chunk is in use.
    clip.chunk = {0, reinterpret_cast<Uint8*>(clip.samples.data()),
                  static_cast<Uint32>(clip.samples.size() * sizeof(Samples::value_type)), MIX_MAX_VOLUME};
    // A source that was stopped or given another clip meanwhile no longer has this name.
    for (std::size_t i = 0; i < channels.size(); ++i)
        if (channels[i].clip == name) start(static_cast<int>(i), clip);
}

void Sound::start(int source, Clip& clip) {
    Channel& channel = channels[source];
    // Takes the other voice, as stop may still be fading the last one. Source 2 has the channels 4
    // and 5.
    channel.voice = 1 - channel.voice;
    Mix_PlayChannel(source * 2 + channel.voice, &clip.chunk, channel.loops ? -1 : 0);
}

void Sound::stop(Source source) {
    Channel& channel = channels[static_cast<int>(source)];
    channel.clip.clear();
    if (synthesizer) Mix_FadeOutChannel(static_cast<int>(source) * 2 + channel.voice, fade);
}

void Sound::mute(Source source, bool muted) {
    channels[static_cast<int>(source)].muted = muted;
    if (!synthesizer) return;
    // Both voices, as the next clip begins on the other one. What is muted runs on unheard.
    for (int voice : {0, 1}) Mix_Volume(static_cast<int>(source) * 2 + voice, muted ? 0 : MIX_MAX_VOLUME);
}

void Sound::pause(bool paused) {
    if (!synthesizer) return;
    if (paused) Mix_Pause(-1);
    else Mix_Resume(-1);
}
