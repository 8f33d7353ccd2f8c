#pragma once

// What the notice board gives: some things once a real day, some once for ever.

#include <string>
#include <vector>

#include "hub/floor/Day.h"
#include "hub/floor/Rewards.h"

struct SettingData;

struct BoardGift {
    const char* id;  // of its card
    std::string title, note;
    Rewards rewards;
    bool SettingData::* today = nullptr;  // taken; or, for ever:
    const char* CODE = nullptr;           // which stands among the coupons that were used
    bool needsNetwork = false;
    int buttonWord = 154;
    std::optional<int> mascot = {};  // a creature beside its heading

    bool taken() const;
    void take() const;
};

// Here the day passes without a network, too: by the device's clock.
void Notice_TimeCheck();

std::vector<BoardGift> giftsOnTheBoard(std::chrono::year_month_day date = realDate());  // from the top
