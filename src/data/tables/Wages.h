#pragma once

// An hour's wage before all bonuses, from what the job pays a beginner
constexpr int wageAt(int price, int level) { return price + (level >= 2 ? level * 1000 : 0); }
