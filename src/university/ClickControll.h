#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Rewards.h"

// The tap game of the gym and the study café. Time that was paid for runs out, and meanwhile pictures rise over the
// screen: most bring points, and a few cost some.
class ClickControll : public Component {
   public:
    void ClickerFirstSetting(int item, int seconds, Price price);  // Item::GymTime or Item::StudyTime
    void ClickerFinish();                                          // the result was read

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
    void countForRosa();
    void showProgress();
    void FarmPanelOn();

    bool inGym = false;
    int Sec = 0, MaxSec = 0;
    Price fee{};
    int tenths = 0;
    std::array<int, 3> forRosa{};  // by request: seconds, and both kinds of catches

    Ref<Object> TrsList, InterestObj, flush;
    Ref<class TapIcons> spawnArea;
    Ref<class Level> bar_sec, bar_point;
    Ref<class Image> icon;
    Ref<class Text> text_rule, text_sec, text_potion;
};
