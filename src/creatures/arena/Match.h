#pragma once

// The rules of a match in the arena

#include <cstdint>
#include <optional>
#include <vector>

#include "hub/floor/Rewards.h"

inline constexpr Price arenaFee = Price::money(500'000);
inline constexpr int teamSize = 3;

struct Match {
    static constexpr double gameDuration = 60, cooldown = 5;
    static constexpr int maxExp = 9999;

    struct Card {
        int UID, Atk;
        int Swpan;            // what a summons costs
        double CoolTime = 0;  // seconds until the next one
    };
    std::vector<Card> cards;
    std::optional<int> chosen;  // for the next summons

    int expPerSecond = 10;
    double remainingTime = gameDuration;
    std::int64_t DAMAGE = 0;  // the score: hits on the saucer, less the health of monsters that got through

    // The lesson before the first match has the cards and their EXP, and no clock.
    void deal(const std::vector<int>& team);
    void begin();
    void pass(double seconds);
    bool runs() const { return begun && remainingTime > 0; }

    int currentExp() const { return static_cast<int>(exp); }
    bool affords(int card) const { return currentExp() >= cards.at(card).Swpan; }
    bool isReady(int card) const { return affords(card) && cards.at(card).CoolTime <= 0; }

    bool choose(int card);         // or puts it back; says whether it was ready
    std::optional<Card> summon();  // pays for the chosen one

    int strongest() const;  // of the creatures
    int smokeClouds() const;

   private:
    bool begun = false;
    double exp = 0;
};
