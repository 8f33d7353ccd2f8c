#pragma once

#include <cstdint>
#include <string>

#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

class Text;

// Money, gems and stars: what comes and goes is saved at once, and the counters of the head-up display follow.
class MoneyControll : public Component {
   public:
    void earn(std::int64_t amount);       // no counter follows yet
    void GetMoney(std::int64_t amount);   // the counter runs up to it
    void GetMoney2(std::int64_t amount);  // the counter shows it at once
    void UseMoney(std::int64_t amount);   // whoever sells something asks before whether there is enough

    void spend(Price price);  // of any currency, just as unasked

    void GetGem(int amount);
    void UseGem(int amount);  // the counter runs down to the rest

    void GetStar(int amount);

    // They are the player's already; the counter runs up by so many.
    static constexpr double usualDelay = 1.5;  // until the flying icons arrive
    void countMoney(std::int64_t amount, double delay = usualDelay);
    void countGems(std::int64_t amount);  // down, where they were spent
    void GetStar2(std::int64_t amount);

    void MoneyTextControll();  // all counters, and the warning
    void MoneyNotice();        // when there is too little for the next bill

    // Counts in any text.
    static void StartAnimateText_GM(double from, double to, Text& text, double delay);

    void created() override;
    void languageChanged() override { showCounters(); }

   private:
    void showCounters();

    Ref<Text> TextisMoney, TextisisGem, TextisisStar;
};
