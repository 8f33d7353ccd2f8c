#pragma once

#include <functional>

struct HomePlan;

// The player, who has arrived, takes it up. Returns what comes of it when nobody interrupts.
std::function<void()> beginPastime(const HomePlan& plan);
