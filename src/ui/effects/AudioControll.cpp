#include "ui/effects/AudioControll.h"

#include "data/save/DataManager.h"
#include "engine/sound/Sound.h"

namespace {

constexpr std::array effects{Source::Effect, Source::Phone, Source::Bottom, Source::Bottom2, Source::Chooser};

std::string clip(int effect) { return "effect/" + std::to_string(effect); }
bool loops(int effect) { return effect == 8 || effect == 9; }

}  // namespace

void AudioControll::SoundSetting(int music) {
    if (music == -1) sound().stop(Source::Music);
    else sound().play(Source::Music, "music/" + std::to_string(music), music != 3 && music != 4);
}

void AudioControll::play(Source source, int effect) {
    if (SoundNow) return;
    if (effect == -1) sound().stop(source);
    else sound().play(source, clip(effect), loops(effect));
}

void AudioControll::effectSetting(int effect) { play(Source::Effect, effect); }
void AudioControll::BotUISetting(int effect) { play(Source::Bottom, effect); }
void AudioControll::BotUISetting2(int effect) { play(Source::Bottom2, effect); }
void AudioControll::PhoneNote() { sound().play(Source::Phone, clip(15)); }

void AudioControll::effectSettingOnly(int effect) {
    if (soundEnd) soundEnd->cancel();
    SoundNow = false;
    effectSetting(effect);
    SoundNow = effect != -1;
    if (SoundNow && !loops(effect))
        soundEnd = object().after(sound().length(clip(effect)), [this] { SoundNow = false; });
}

void AudioControll::muteAsSet() {
    const auto& settings = saved().Settingdata;
    sound().mute(Source::Music, !settings.Setting_BGM);
    for (Source source : effects) sound().mute(source, !settings.Setting_EffectSound);
}
