#pragma once

// Achievement cards. Each is earned once in a life, and waits until somebody shows what waits.

#include <cstdint>
#include <span>

// constexpr Milestone fishing[]{{1, 172}, {50, 173}, {100, 174}};
struct Milestone {
    std::int64_t atLeast;
    int card;
};

void award(int card);
void award(std::int64_t count, std::span<const Milestone> milestones);
bool earned(int card);  // in the album, or on its way there

void showCards();  // those that wait, if any: now, or when the reward window has closed
