#pragma once

#include <cstdint>

// What an egg of the holiday's egg rush is worth. Good clothes raise it, and so do two kinds of cat.
struct EggPrice {
    static constexpr int perHeart = 100;

    int hearts = 0;  // of all that the player wears
    float petPercent = 0;

    std::int64_t plain() const { return 50'000 + perHeart * hearts; }
    std::int64_t withPets() const;
};

EggPrice eggPrice();
