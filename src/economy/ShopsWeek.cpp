/*
 * Changes the saved records for a new week. shopsNewWeek does all of reopenShops and then draws a
 * jackpot, while the fish price is drawn by a call of its own.
 */
#include "economy/ShopsWeek.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "life/week/Weeks.h"

void shopsNewWeek() {
    reopenShops();
    change(saved().Characterdata).lottoPrice = dice().between(1, 11) * std::int64_t{100'000'000};
}

void reopenShops() {
    SettingData& settings = change(saved().Settingdata);
    weekPasses(settings.AdBuff_Speed);
    weekPasses(settings.AdBuff_Income);
    settings.Save_TodayCSVBuyEx = 0;

    CharacterData& player = change(saved().Characterdata);
    weekPasses(player.ItemAdsFoodWeek);
    player.TodayloEx = player.TodayAlpaEx = 0;

    change(saved().Questdata).TrashCheck = false;
}

void drawFishPrice() {
    // Neighbours are the two ends of a range, so four weights need five bounds. Range 1 draws
    // between 100 and 200, a price of 10,000 to 20,000.
    constexpr std::array bounds{1, 100, 200, 300, 500};  // in hundreds
    const int range = dice().weighted({50, 30, 10, 10});
    change(saved().Characterdata).FishPrice = dice().between(bounds[range], bounds[range + 1]) * 100;
}
