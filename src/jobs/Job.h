#pragma once

#include <optional>
#include <string>

// The rows of the job table. Nothing opens the library.
namespace Job {
inline constexpr int Cafe = 0, FastFood = 1, Restaurant = 2, CornerShop = 3, Supermarket = 4, Movers = 5;
inline constexpr int CostumeShop = 6, CallCentre = 7, FunFair = 8, Tutoring = 9, Academy = 10, Library = 11;
inline constexpr int Parcels = 12, BuildingSite = 13;
inline constexpr int count = 14;
}  // namespace Job

const struct AlbaTableData& jobRow(int job);
std::string jobName(int job);
std::string howToGet(int job);
int jobEmblem(int job);

// What a job trains
struct JobSkill {
    int icon, word;
};
JobSkill skillOf(int job);

// The friend whom the player gets to know there
std::optional<int> friendAt(int job);
