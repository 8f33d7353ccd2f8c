#pragma once

#include <cstdint>

class Box;

// How something appears. It can be tapped from the first moment, and goes at once.
enum class Entrance : std::uint8_t { None, Window, Bubble, Phone };

void enter(Box& box);
