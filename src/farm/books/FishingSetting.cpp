/*
 * Fills the collection book with fish: the order joins the lists of fishByStars one after another,
 * and the states are the saved Get_fish itself, so claims change the save directly.
 */
#include "farm/books/FishingSetting.h"

#include "data/save/DataManager.h"
#include "data/tables/Fish.h"
#include "data/texts/T.h"
#include "economy/cells/Cells.h"
#include "engine/base/Format.h"

std::vector<int> FishingSetting::order() const {
    std::vector<int> fish;
    for (const auto ofOneStar : fishByStars) fish.insert(fish.end(), ofOneStar.begin(), ofOneStar.end());
    return fish;
}

std::vector<int>& FishingSetting::states() const { return saved().Recipedata.Get_fish; }

// They all live in rivers.
CollectionBook::Entry FishingSetting::entry(int fish) const {
    // Indexed by stars, so three stars bring 80 gems; at() throws above four.
    constexpr std::array gemsByStars{0, 20, 40, 80, 160};
    const int stars = GetFishStar(fish);
    return {"Fish", format("{0} <color=#D97F0E>{1}</color>", T::W(2012), starsText(stars)), T::Fish(fish),  // “River”
            gemsByStars.at(stars)};
}
