/*
 * Answers questions about furniture by its kind number: rank, cap, price, gain, name, pictures and
 * icon. One table ties the number to the field of the save data that holds the rank, so the
 * functions look up a row instead of telling kinds apart. House levels and ranks count from 0
 * throughout.
 */
#include "home/furniture/Furniture.h"

#include "data/save/DataManager.h"
#include "data/tables/GameTables.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "hub/floor/Things.h"

namespace {

using F = FurnitureData;

struct Kind {
    int F::* rank;
    std::optional<int> word;  // the television goes by the same name everywhere
    const char* pictures;
    int icon = Icon::HappyFace;  // most are just pretty
};

// The position of a row is its Furniture::Kind, so both must change together. A missing row would
// still compile and leave a null rank pointer at the end.
constexpr std::array<Kind, Furniture::count> kinds{{
    {&F::Fur_isTable, 66, "SUM/Table"},
    {&F::Fur_isBasin, 41, "SUM/Basin", Icon::Fullness},
    {&F::Fur_isDesk, 42, "SUM/Desk", Icon::Fun},
    {&F::Fur_isSofa, 67, "SUM/Sofa", Icon::Fun},
    {&F::Fur_isToilet, 40, "SUM/Toilet", Icon::Hygiene},
    {&F::Fur_isWash, 68, "Fur/Wash", Icon::Hygiene},
    {&F::Fur_isBath, 69, "SUM/Bath", Icon::Hygiene},
    {&F::Fur_isBed, 39, "SUM/Bed", Icon::Energy},
    {&F::Fur_isTV, {}, "Fur/TV", Icon::Fun},
    {&F::Fur_isBookCase, 271, "SUM/Book", Icon::Fun},
    {&F::Fur_isWasher, 272, "Fur/Washer", Icon::Hygiene},
    {&F::Fur_isPlant, 273, "SUM/Plant"},
    {&F::Fur_isRug, 282, "SUM/Rug"},
    {&F::Fur_isStand, 436, "SUM/Stand"},
    {&F::Fur_isSofaTB, 437, "SUM/SofaT", Icon::Fullness},
    {&F::Fur_isCloset, 453, "SUM/Closet", Icon::Fullness},
    {&F::Fur_isIsland, 454, "SUM/Island", Icon::Fullness},
    {&F::Fur_isRMbed, 39, "SUM/Bed", Icon::Energy},
    {&F::Fur_isRMdesk, 42, "SUM/Desk", Icon::Fun},
    {&F::Fur_isRMbook, 271, "SUM/Book", Icon::Fun},
    {&F::Fur_isRMstand, 436, "SUM/Stand"},
    {&F::Fur_isRMrug, 282, "SUM/Rug"},
    {&F::Fur_isRMCloset, 453, "SUM/Closet"},
    {&F::Fur_Recliner, 577, "SUM/Recliner", Icon::Fun},
    {&F::Fur_isRMRecliner, 577, "SUM/Recliner", Icon::Fun},
    {&F::Fur_isLivingRug, 282, "SUM/Rug"},
}};

// Every house has room for one more than the one before.
constexpr auto furindex = ids<Furniture::count>({1, 2, 4, 7, 5, 0, 6, 3, {8, 25}});

}  // namespace

Refusal whyHomeTooSmall(int firstHouse) {
    // firstHouse counts from 0, so a 4 here asks for a level 5 home in the text.
    if (saved().FurData.HouseLV >= firstHouse) return {};
    return fill(T::S(293), {{"num", firstHouse + 1}});  // “You need a level {num} home for that.”
}

// Returns a reference into the save data, so assigning to it changes the rank owned; saving is
// left to the caller. An unknown kind makes at throw.
int& furnitureRank(int kind) { return saved().FurData.*kinds.at(kind).rank; }

bool furnitureAtCap(int kind) { return furnitureRank(kind) >= furnitureCap(kind, saved().FurData.HouseLV); }

int furnitureGain(int kind) {
    constexpr int ofRankZero = 6;
    return furnitureRank(kind) + ofRankZero;
}

// Ranks 0 and 1 are free; rank 2 costs 60,000 and rank 3 costs 90,000.
std::int64_t furniturePrice(int rank) { return rank <= 1 ? 0 : 30'000 * rank; }

std::string furnitureName(int kind) {
    const auto word = kinds.at(kind).word;
    return word ? T::W(*word) : "TV";
}

const char* furniturePictures(int kind) { return kinds.at(kind).pictures; }

int furnitureIcon(int kind) { return kinds.at(kind).icon; }

std::span<const int> furnitureOffered(int house) {
    constexpr int inFirstHouse = 4;
    // House 0 gets the first four kinds, Basin, Desk, Toilet and Bed, and house 1 adds the
    // Washstand. From house 22 on all 26 are offered, and the min keeps the higher houses from
    // reaching past the end.
    return std::span(furindex).first(std::min<std::size_t>(house + inFirstHouse, furindex.size()));
}

std::vector<int> furnitureMissing() {
    std::vector<int> missing;
    // Goes from Table to TV only, so later kinds, such as the Bookcase, don't hold back the next
    // house.
    for (int kind = Furniture::Table; kind <= Furniture::TV; ++kind)
        if (!furnitureAtCap(kind)) missing.push_back(kind);
    return missing;
}
