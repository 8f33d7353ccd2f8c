#pragma once

#include <cstdint>

#include "engine/scene/Object.h"

// The holiday at the farm: half a minute among the hens, and seven weeks have passed.
class EggHarvest : public Component {
   public:
    void EggGetFirstSetting();
    void count(Object& egg, bool golden);
    void FarmFinish();  // the result was seen

    bool _nowplay = false;  // hens lay, and eggs count
    int allowance = 0;      // what Mum has added to the last harvest

    void created() override;

   private:
    Routine Tuto_Farm();
    Routine DecreaseBarOverTime();
    void showTime(int left, int of);
    void EggBarSetting();
    std::int64_t harvest() const { return EggGM * EggEX; }
    void FarmPanelOn();
    void bookHarvest();
    Routine leaveForHometown();

    int EggEX = 0;
    std::int64_t EggGM = 0;  // for one
    Ref<class Text> UI_Bot_textEggEX, UI_Bot_textGM, UI_Bot_textEggTime;
    Ref<class Level> PosEgg_timebar;
    Ref<class Box> clock;
};
