#pragma once

// Who serves the player in the service window. Zones name them by number: does="shop 4".
enum class CounterKind {
    Merchant = 0,
    Ghost = 1,
    Snowman = 2,
    Stranger = 3,
    CornerShop = 4,
    Lottery = 5,
    CreatureBox = 6,
    Gym = 7,
    StudyCafe = 8,
    Jeweller = 9,
    AlchemyClub = 10,
    PetClub = 11,
    MysteryClub = 12,
    SkillClub = 13,
    ScreenClub = 14,
    StockClub = 15,
    BuskingClub = 16,
    PetCentre = 17,
    Caves = 18,
    FastFood = 19,
    Cafe = 20,
    FarmShop = 21,
    Canteen = 22,
    DeluxeCreatureBox = 23,
    Breeding = 24,
    ChickHome = 25,
    FarmHelpers = 26,
    Memories = 27,
    FishBuyer = 28,
    ProduceBuyer = 29,
    LivestockDealer = 30,
};

constexpr CounterKind counterOfClub(int club) { return CounterKind{static_cast<int>(CounterKind::AlchemyClub) + club}; }

void openCounter(CounterKind kind);  // takes the place of the one on show
