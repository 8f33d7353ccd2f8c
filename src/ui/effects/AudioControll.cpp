/*
 * Sends music and effects to separate sound sources. The effect methods go through play, which
 * SoundNow can close for as long as an exclusive effect sounds.
 */
#include "ui/effects/AudioControll.h"

#include "data/save/DataManager.h"
#include "engine/sound/Sound.h"
#include "hub/floor/Sounds.h"

namespace {

constexpr std::array effects{Source::Effect, Source::Phone, Source::Bottom, Source::Bottom2, Source::Chooser};

std::string clip(Sfx effect) { return "effect/" + std::to_string(static_cast<int>(effect)); }
bool loops(Sfx effect) { return effect == Sfx::Ticking || effect == Sfx::Working; }

}  // namespace

void AudioControll::SoundSetting(Music tune) {
    if (tune == Music::Silence) return sound().stop(Source::Music);
    // These two tunes play once, the others loop.
    const bool once = tune == Music::Card || tune == Music::Closing;
    sound().play(Source::Music, "music/" + std::to_string(static_cast<int>(tune)), !once);
}

void AudioControll::play(Source source, Sfx effect) {
    // While an exclusive effect holds the channels, even a request for Silence is dropped here.
    if (SoundNow) return;
    if (effect == Sfx::Silence) sound().stop(source);
    else sound().play(source, clip(effect), loops(effect));
}

void AudioControll::effectSetting(Sfx effect) { play(Source::Effect, effect); }
void AudioControll::BotUISetting(Sfx effect) { play(Source::Bottom, effect); }
void AudioControll::BotUISetting2(Sfx effect) { play(Source::Bottom2, effect); }
// Goes past play, so a ping is heard during an exclusive effect too.
void AudioControll::PhoneNote() { sound().play(Source::Phone, clip(Sfx::Ping)); }

// The old timer is cancelled first, or it would end the new effect's hold too early. SoundNow must
// be false while effectSetting runs, or play would refuse this very effect. A looping effect gets
// no timer: it holds until the next call here, for instance with Silence.
void AudioControll::effectSettingOnly(Sfx effect) {
    if (soundEnd) soundEnd->cancel();
    SoundNow = false;
    effectSetting(effect);
    SoundNow = effect != Sfx::Silence;
    if (SoundNow && !loops(effect))
        soundEnd = object().after(sound().length(clip(effect)), [this] { SoundNow = false; });
}

void AudioControll::muteAsSet() {
    const auto& settings = saved().Settingdata;
    sound().mute(Source::Music, !settings.Setting_BGM);
    for (Source source : effects) sound().mute(source, !settings.Setting_EffectSound);
}
