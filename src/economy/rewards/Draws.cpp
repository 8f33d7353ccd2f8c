#include "economy/rewards/Draws.h"

#include <limits>

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/tables/Creatures.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"

namespace {

// Each of these creatures comes so often in 100,000 boxes.
struct Band {
    IdRange creatures;
    int each;
};

int fromBox(std::initializer_list<Band> bands) {
    int left = dice().below(100'000);
    for (const auto& [creatures, each] : bands)
        for (int uid = creatures.first; uid <= creatures.last; ++uid)
            if ((left -= each) < 0) return uid;
    throw std::logic_error("the chances of a box don't add up");
}

int anyBut(int count, std::span<const int> never, IdRange ofEvents, int today) {
    std::vector<int> left;
    for (int uid = 0; uid < count; ++uid)
        if (!contains(never, uid) && (uid < ofEvents.first || uid > ofEvents.last) && uid != today) left.push_back(uid);
    return dice().oneOf(left);
}

int anyBut(std::span<const int> pool, std::span<const int> never) {
    std::vector<int> left;
    std::ranges::copy_if(pool, std::back_inserter(left), [&](int uid) { return !contains(never, uid); });
    return dice().oneOf(left);
}

int todaysCostume(std::size_t slot) {
    const auto& offers = saved().Settingdata.Save_TodayCos;
    return slot < offers.size() ? offers[slot] : 0;
}

}  // namespace

RewardKind DrawPrize() {
    constexpr std::array percent{93.889, 0.001, 0.01, 0.1, 1.0, 5.0};
    return RewardKind{static_cast<int>(RewardKind::LotteryBlank) + dice().weighted(percent)};
}

// Each prize is a tenth of the one before. The pot is 1.1111 jackpots, and the first prize takes what is left of it.
std::array<std::int64_t, 5> DistributeFromFixedFirstPrize(std::int64_t jackpot) {
    constexpr std::int64_t most = std::numeric_limits<std::int64_t>::max(), share = 11'111;
    jackpot = std::max<std::int64_t>(jackpot, 0);
    std::array<std::int64_t, 5> prizes{jackpot > most / share ? most : jackpot * share / 10'000};
    for (std::size_t rank = 1; rank < prizes.size(); ++rank) prizes[0] -= prizes[rank] = jackpot /= 10;
    return prizes;
}

int GetRandomAlpaca() {
    return fromBox(
        {{12, 18'000}, {{56, 59}, 18'000}, {{60, 62}, 1428}, {63, 1429}, {64, 1428}, {65, 1429}, {66, 1428}, {67, 2}});
}

int GetRandomAlpaca2() {
    return fromBox(
        {{12, 17'000}, {{56, 59}, 17'000}, {{60, 65}, 1214}, {66, 1212}, {{81, 84}, 1000}, {{74, 78}, 500}, {73, 4}});
}

int GetRandomAlpaca4() { return dice().below(100) == 0 ? Item::GoldenAlpaca : dice().oneOf(BoxRewardIds); }

int GetRandomAlpaca_Promo() {
    return fromBox({{{60, 66}, 10'000}, {19, 4833}, {{74, 78}, 4833}, {67, 500}, {73, 500}, {60, 2}});
}

std::array<CreatureChance, 4> CalculatePercentsStatic() {
    constexpr float EPIC_PERCENT = 0.1f, normal = 80, rare = 10, super = 3;
    constexpr float unit = (100 - EPIC_PERCENT) / (normal + rare + super);
    return {{{CreatureRank_nomal, normal * unit},
             {CreatureRank_rare, rare * unit},
             {CreatureRank_super, super * unit},
             {CreatureRank_epic, EPIC_PERCENT}}};
}

int GetRandomAlpaca3() {
    const auto ranks = CalculatePercentsStatic();
    const int rank = dice().weighted({ranks[0].percent, ranks[1].percent, ranks[2].percent, ranks[3].percent});
    return dice().oneOf(ranks.at(rank).creatures);
}

int GetRandomHairIndex() { return anyBut(HairCountMax, NoGetHair, {148, 195}, todaysCostume(0)); }

int GetRandomCosIndex() {
    constexpr int firstNotDrawn = 208;
    return anyBut(firstNotDrawn, NoGetCos, {142, 190}, todaysCostume(1));
}

int GetRandomAccIndex() { return anyBut(AccCountMax, NoGetAcc, {86, 110}, todaysCostume(2)); }

int GetRandomPetCosIndex() { return anyBut(PetAccCountMAX, NoGetpetAcc, -1, saved().Settingdata.Save_TodayPetCos); }

int GetItemIndex() { return anyBut(ItemGetNum, saved().Settingdata.Save_TodayItem); }
int GetRandomPetIndex() { return anyBut(GetPet, NoPet); }

int drawAnyFood() { return dice().below(static_cast<int>(TextSetting::FoodInfo.size())); }
