#include "data/tables/GameTables.h"

namespace {

struct Furniture {
    int firstHouse, firstCap;
};

// The roommate's pieces (17 to 22 and 24) and the living-room rug keep up with their twins in the first room.
constexpr std::array<Furniture, 26> FURNITURE{{{2, 5},   {0, 5},   {0, 5},  {4, 5},   {0, 5},   {1, 5},   {3, 5},
                                               {0, 5},   {5, 5},   {6, 5},  {7, 5},   {8, 5},   {9, 5},   {10, 5},
                                               {11, 5},  {12, 5},  {13, 5}, {14, 89}, {15, 95}, {16, 65}, {17, 47},
                                               {18, 59}, {19, 47}, {20, 5}, {21, 11}, {22, 83}}};

}  // namespace

int furnitureCap(int kind, int house) {
    const Furniture& furniture = FURNITURE.at(kind);
    return house < furniture.firstHouse ? 0 : furniture.firstCap + 6 * (house - furniture.firstHouse);
}
