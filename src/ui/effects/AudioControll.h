#pragma once

#include "engine/scene/Object.h"

enum class Source;

// The game's music and effects by their numbers; -1 stops what plays. Effect 1 is the tap, 5 a refusal, 12 a start.
class AudioControll : public Component {
   public:
    void SoundSetting(int music);
    void effectSetting(int effect);
    void BotUISetting(int effect);
    void BotUISetting2(int effect);
    void effectSettingOnly(int effect);  // as long as it sounds, no other effect does
    void PhoneNote();

    void muteAsSet();  // what the player switched off in the settings

   private:
    void play(Source source, int effect);

    bool SoundNow = false;  // such an effect sounds
    std::shared_ptr<Object::Call> soundEnd;
};
