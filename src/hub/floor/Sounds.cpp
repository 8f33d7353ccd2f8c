/*
 * Hands effects and tunes on to the hub's audio, which has to exist by then.
 */
#include "hub/floor/Sounds.h"

#include "hub/ControllCenter.h"
#include "ui/effects/AudioControll.h"

void sfx(Sfx effect) { hub()._audio->effectSetting(effect); }
void sfxAlone(Sfx effect) { hub()._audio->effectSettingOnly(effect); }
void music(Music tune) { hub()._audio->SoundSetting(tune); }
