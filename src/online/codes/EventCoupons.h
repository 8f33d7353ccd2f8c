#pragma once

#include <chrono>

#include "hub/floor/Rewards.h"

// A code that pays each player once
struct EventCoupon {
    const char* code;
    Rewards (*rewards)();
    std::chrono::year_month_day ends = std::chrono::year::max() / 1 / 1;  // the first day on which it is no good
    int expiryText = 930;
};

const EventCoupon* findEventCoupon(const std::string& code);

// So many each of the tickets for costumes, pet costumes and pets, and then these
Rewards ticketsAnd(int tickets, Rewards more = {});

// So many of each
Rewards itemsOf(std::initializer_list<int> items, int amount);
