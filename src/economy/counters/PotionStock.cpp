/*
 * Keeps the merchant's offers in the save, where the static functions read them; only the index of
 * the potion asked about lives in the component.
 */
#include "economy/counters/PotionStock.h"

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"

namespace {

constexpr std::array sellPotion_num{Item::PayPotion,        Item::SuperPayPotion, Item::SpeedPotion,
                                    Item::SuperSpeedPotion, Item::StudyPotion,    Item::StarPotion,
                                    Item::SuperStarPotion};

}  // namespace

// Whoever opens the game again in the same week finds what was left.
void PotionStock::created() {
    constexpr int brought = 3;
    // Sold offers stay in the list with their mark, so a merchant who has sold everything isn't
    // stocked again here.
    if (!offers().empty()) return;
    auto& fresh = change(saved().Characterdata).GatePotions;
    for (int index = 0; index < brought; ++index) fresh.push_back({dice().oneOf(sellPotion_num)});
}

const std::vector<PotionOffer>& PotionStock::offers() { return saved().Characterdata.GatePotions; }

bool PotionStock::halvesPrices() { return saved().Characterdata.Club == Club::Alchemy; }

Price PotionStock::price(const PotionOffer& offer) {
    // Whole numbers are halved and rounded down: 1,001 becomes 500.
    return Price::money(TextSetting::Txt_Item_price.at(offer.ItemUID) / (halvesPrices() ? 2 : 1));
}

// An empty list counts as sold out too.
bool PotionStock::soldOut() { return std::ranges::all_of(offers(), &PotionOffer::Bool_Soldout); }

void PotionStock::sellSelected() {
    PotionOffer& offer = change(saved().Characterdata).GatePotions.at(NowSelectIndex);
    // The mark is checked before paying, so a sold potion can't be charged again.
    if (!offer.Bool_Soldout && pay(price(offer))) claim(offer.Bool_Soldout, {Reward::item(offer.ItemUID)});
}
