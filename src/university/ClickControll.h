#pragma once

#include "engine/scene/Object.h"

// The tap game of the gym and the study café. Time that was paid for runs out, and meanwhile pictures rise over the
// screen: most bring points, and a few cost some.
class ClickControll : public Component {
   public:
    void ClickerFirstSetting(int item, int seconds);  // Item::GymTime or Item::StudyTime
    void ClickerFinish();                             // the result was read

    // Points are counted in tenths. What is begun counts in full, and a skill doesn't fall below nothing.
    static int skillGain(int tenths, std::int64_t skill);

    void bind(Binder& b) override;

   private:
    const struct Training& training() const;
    Routine StartMotion();
    void takeUpWork();
    void putWorkAway();
    Routine AutoSpawnEffect();
    void caught(int kind, Object& icon);
    Routine CameraShake();
    void countForRosa(int request, int amount = 1);
    void showProgress();
    void FarmPanelOn();

    bool inGym = false;
    int Sec = 0, MaxSec = 0;
    int tenths = 0;

    Ref<Object> TrsList, InterestObj, flush;
    Ref<class TapIcons> spawnArea;
    Ref<class Level> bar_sec, bar_point;
    Ref<class Image> icon;
    Ref<class Text> text_rule, text_sec, text_potion;
};
