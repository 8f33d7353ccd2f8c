#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Sounds.h"

enum class Source;

// The channels of music and effects. Most features need only the verbs of hub/floor/Sounds.h.
class AudioControll : public Component {
   public:
    void SoundSetting(Music tune);
    void effectSetting(Sfx effect);
    void BotUISetting(Sfx effect);
    void BotUISetting2(Sfx effect);
    void effectSettingOnly(Sfx effect);  // as long as it sounds, no other effect does
    void PhoneNote();

    void muteAsSet();  // what the player switched off in the settings

   private:
    void play(Source source, Sfx effect);

    bool SoundNow = false;  // such an effect sounds
    std::shared_ptr<Object::Call> soundEnd;
};
