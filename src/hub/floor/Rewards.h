#pragma once

// What the player gets and pays

#include <cstdint>
#include <string>
#include <vector>

#include "engine/scene/Routine.h"
#include "hub/floor/Telling.h"

enum class RewardKind {
    Hair = 0,
    Clothes = 1,
    Accessory = 2,
    Item = 3,
    Food = 4,
    None = 5,
    Gems = 6,
    Money = 7,
    PetCostume = 8,
    Pet = 9,  // of a row of the pet table; its stars are drawn
    CostumeTicket = 10,
    PetCostumeTicket = 11,
    PetTicket = 12,
    BirdLook = 13,   // which the bird owns from then on
    RankedPet = 14,  // the same with as many stars as the amount says
    Blank = 15,      // of a draw
    Stars = 16,
    SuperPetDraw = 17,
    LotteryBlank = 18,
    FirstPrize = 19,
    SecondPrize = 20,
    ThirdPrize = 21,
    FourthPrize = 22,
    FifthPrize = 23,
    SpecialCostumeTicket = 24,
    SpecialPetCostumeTicket = 25,
    SpecialPetTicket = 26,
    BredPet = 27,
    SpecialPetDraw = 28,
    SuperCostumeTicket = 29,
    SuperPetTicket = 30,
    Fish = 31,
};

// One cell of the reward window. Costumes, foods and pets come one at a time, whatever the amount.
struct Reward {
    RewardKind kind = RewardKind::None;
    int uid = 0;
    std::int64_t amount = 1;

    static constexpr Reward money(std::int64_t amount) { return {RewardKind::Money, 0, amount}; }
    static constexpr Reward gems(int amount) { return {RewardKind::Gems, 0, amount}; }
    static constexpr Reward stars(int amount) { return {RewardKind::Stars, 0, amount}; }
    static constexpr Reward tickets(RewardKind kind, int amount = 1) { return {kind, 0, amount}; }
    static constexpr Reward item(int uid, int amount = 1) { return {RewardKind::Item, uid, amount}; }
    static constexpr Reward food(int uid) { return {RewardKind::Food, uid}; }
    static constexpr Reward fish(int uid, int amount = 1) { return {RewardKind::Fish, uid, amount}; }
    static constexpr Reward hair(int uid) { return {RewardKind::Hair, uid}; }
    static constexpr Reward clothes(int uid) { return {RewardKind::Clothes, uid}; }
    static constexpr Reward accessory(int uid) { return {RewardKind::Accessory, uid}; }
    static constexpr Reward petCostume(int uid) { return {RewardKind::PetCostume, uid}; }
    static constexpr Reward birdLook(int look) { return {RewardKind::BirdLook, look}; }
    static constexpr Reward pet(int row) { return {RewardKind::Pet, row}; }
    static constexpr Reward pet(int row, int rank) { return {RewardKind::RankedPet, row, rank}; }

    bool operator==(const Reward&) const = default;
};
using Rewards = std::vector<Reward>;

// So many, each by itself: give(several(3, [] { return Reward::hair(GetRandomHairIndex()); }))
Rewards several(int count, auto draw) {
    Rewards rewards;
    while (count-- > 0) rewards.push_back(draw());
    return rewards;
}

// They are the player's at once, and the reward window shows them: now, or after what it is showing.
void give(Rewards rewards);

// The same once: the flag and the rewards change in one tick. Says whether it was the first time. The caller marks
// the flag's record: claim(change(saved().Questdata).Save_AllQ_Fin, {Reward::gems(100)})
bool claim(auto&& flag, Rewards rewards) {
    if (flag) return false;
    flag = true;
    give(std::move(rewards));
    return true;
}

// For scenes that change first and show later
void credit(Rewards rewards);  // the player's at once; the window waits for showRewards()
void showRewards();
Routine rewardsSeen();  // until the window is closed

void keep(Reward reward);  // the player's, without a window; counters show it when they are next drawn

// Money, gems, stars or tickets
struct Price {
    RewardKind currency = RewardKind::Money;
    std::int64_t amount = 0;

    static constexpr Price money(std::int64_t amount) { return {RewardKind::Money, amount}; }
    static constexpr Price gems(std::int64_t amount) { return {RewardKind::Gems, amount}; }
    static constexpr Price stars(std::int64_t amount) { return {RewardKind::Stars, amount}; }
    static constexpr Price tickets(RewardKind kind, std::int64_t amount = 1) { return {kind, amount}; }

    constexpr Price operator*(std::int64_t pieces) const { return {currency, amount * pieces}; }
};

double balance(RewardKind currency);
Refusal whyNotPay(Price price);       // says what is short
[[nodiscard]] bool pay(Price price);  // or refuses with that

std::string moneyText(double amount);  // $12K 480
std::string priceText(Price price);    // money like that, all else as 1,500
