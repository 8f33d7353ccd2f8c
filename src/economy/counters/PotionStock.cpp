#include "economy/counters/PotionStock.h"

#include "data/save/DataManager.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Random.h"

namespace {

constexpr std::array sellPotion_num{Item::PayPotion,        Item::SuperPayPotion, Item::SpeedPotion,
                                    Item::SuperSpeedPotion, Item::StudyPotion,    Item::StarPotion,
                                    Item::SuperStarPotion};

}  // namespace

void PotionStock::created() {
    for (Offer& offer : offers) offer.ItemUID = dice().oneOf(sellPotion_num);
}

bool PotionStock::halvesPrices() { return saved().Characterdata.Club == Club::Alchemy; }

Price PotionStock::Offer::price() const {
    return Price::money(TextSetting::Txt_Item_price.at(ItemUID) / (halvesPrices() ? 2 : 1));
}

bool PotionStock::soldOut() const { return std::ranges::all_of(offers, &Offer::Bool_Soldout); }

void PotionStock::sellSelected() {
    Offer& offer = offers.at(NowSelectIndex);
    if (!offer.Bool_Soldout && pay(offer.price())) claim(offer.Bool_Soldout, {Reward::item(offer.ItemUID)});
}
