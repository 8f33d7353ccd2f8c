#pragma once

#include "data/save/DataManager.h"
#include "hub/floor/Things.h"

// What the player can have for the asking, on the phone and before work
struct FreeBoost {
    static constexpr int weeks = 8;

    int SettingData::* counter;
    int word, percent, icon;

    int weeksLeft() const { return saved().Settingdata.*counter; }
    void begin() const { change(saved().Settingdata).*counter = weeks; }
};

inline constexpr FreeBoost freeSpeed{&SettingData::AdBuff_Speed, 333, 50, Icon::Stopwatch};
inline constexpr FreeBoost freePay{&SettingData::AdBuff_Income, 334, 30, Icon::Money};
