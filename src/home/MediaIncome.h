#pragma once

#include <cstdint>

class Object;

// Videos and photos earn money now and then, once enough people follow them.
int CalculateYoutubeReward(std::int64_t followers);
void startMediaIncomes(Object& place);  // for as long as it is shown
