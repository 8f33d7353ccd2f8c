/*
 * Keeps the field in two parallel lists of the saved StatData, FramKind for the crop and FramGrow
 * for its growth, with the plot number as the index of both. A plot goes from sow, which sets
 * growth 1, through tend, which raises it up to ripeCrop, to reap, which sets both back to 0.
 */
#include "farm/Crops.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Bonus.h"

namespace {

// In the order of their seeds, and of their pictures
constexpr auto crops = ids<18>({{110, 121}, 37, 38, 50, 51, 90, 140});

// An item that isn't in the list gives the list's length, so callers test with isCrop first or
// index with at().
auto placeIn(const auto& list, int item) { return std::ranges::find(list, item) - list.begin(); }

}  // namespace

bool isCrop(int item) { return contains(crops, item); }
int cropOf(int seed) { return crops.at(placeIn(seed_num, seed)); }

// The ripe pictures are shifted by one because FarmSprite/0 is the bare plot: crop 110, at place
// 0, grows as FarmSprite2/0 and ripens as FarmSprite/1.
std::string cropPicture(int crop, int growth) {
    if (growth < 1 || !isCrop(crop)) return "FarmSprite/0";
    const auto number = placeIn(crops, crop);
    return growth < ripeCrop ? format("FarmSprite2/{0}", number) : format("FarmSprite/{0}", number + 1);
}

// The first plot is free. With 3 owned, the next costs the deed's price plus 15000.
Price plotPrice() {
    constexpr int moreForEach = 5000;
    const int owned = saved().Characterdata.FarmEx;
    return Price::stars(owned == 0 ? 0 : TextSetting::Txt_Item_price.at(Item::PlotDeed) + moreForEach * owned);
}

// Both lists must grow together. The new places are filled with 0, which means empty.
void addPlot() {
    const int plots = ++change(saved().Characterdata).FarmEx;
    StatData& field = change(saved().StatData);
    field.FramKind.resize(plots);
    field.FramGrow.resize(plots);
}

void sow(int plot, int seed) {
    StatData& field = change(saved().StatData);
    field.FramKind.at(plot) = cropOf(seed);
    field.FramGrow.at(plot) = 1;
}

// Growth stops at ripeCrop, so 950 + 100 gives 1000, and an empty plot stays at 0.
void tend(int plot, int growth) {
    StatData& field = change(saved().StatData);
    int& grown = field.FramGrow.at(plot);
    grown = field.FramKind.at(plot) < 1 ? 0 : std::clamp(grown + growth, 0, ripeCrop);
}

// Growth isn't tested here: callers compare it with ripeCrop first, as growPlots does.
int reap(int plot) {
    StatData& field = change(saved().StatData);
    const int crop = std::exchange(field.FramKind.at(plot), 0);
    field.FramGrow.at(plot) = 0;
    addItem(crop);
    return crop;
}

// Speed potions help here as they do at work.
float farmSpeed() { return 1.5f + bonus(BonusKind::JobSpeed).from(BonusSource::Potion) / 100; }
