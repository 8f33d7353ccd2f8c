#pragma once

#include <string>

inline constexpr int fullTuition = 4'000'000;  // for half a year

// What the home or the university costs when it falls due, and how much of it the pets at home save.
struct Fee {
    int price = 0, discount = 0;
    bool discountMaxed = false;  // a part is always left to pay

    int due() const { return price - discount; }
};

Fee HouseFee();
Fee UniFee();
std::string rentRemark();  // " (2 months)" for a player who is away in the vacation, or nothing
