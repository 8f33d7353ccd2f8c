#pragma once

#include <array>
#include <string>

#include "hub/floor/Things.h"

// In the order of their memories
inline constexpr std::array sweethearts{Friend::Timo, Friend::Mika, Friend::Lila, Friend::Hugo,
                                        Friend::Nora, Friend::Rosa, Friend::Elio};

int happyEndingOf(int sweetheart);  // the last of their memories

// What a memory of a date or of a happy ending says, with the sweetheart's name in it
std::string memoryText(int memory);
