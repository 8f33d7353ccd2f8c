#include "economy/rewards/Currencies.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/ui/Image.h"

namespace {

using Kind = RewardKind;

constexpr Currency currencies[]{
    {Kind::Money, nullptr, 160, Emblem::Money, Icon::Money},
    {Kind::Gems, &GoodsData::Me_isGem, 158, Emblem::Gems, Icon::Gem},
    {Kind::Stars, &GoodsData::Me_isStar, 316, Emblem::Stars, Icon::Star},
    {Kind::CostumeTicket, &GoodsData::Ticket_Cos, 209, Emblem::CostumeTicket},
    {Kind::PetCostumeTicket, &GoodsData::Ticket_PetCos, 210, Emblem::PetCostumeTicket},
    {Kind::PetTicket, &GoodsData::Ticket_Pet, 211, Emblem::PetTicket},
    {Kind::SpecialCostumeTicket, &GoodsData::Ticket_CosSP, 297, Emblem::SpecialCostumeTicket},
    {Kind::SpecialPetCostumeTicket, &GoodsData::Ticket_PetCosSP, 298, Emblem::SpecialPetCostumeTicket},
    {Kind::SpecialPetTicket, &GoodsData::Ticket_PetSP, 299, Emblem::SpecialPetTicket},
    {Kind::SuperCostumeTicket, &GoodsData::Ticket_CosSP2, 645, Emblem::SuperCostumeTicket},
    {Kind::SuperPetTicket, &GoodsData::Ticket_PetSP2, 643, Emblem::SuperPetTicket},
};

}  // namespace

const Currency& currencyOf(RewardKind kind) {
    const auto found = std::ranges::find(currencies, kind, &Currency::kind);
    if (found == std::end(currencies)) throw std::invalid_argument("not a currency");
    return *found;
}

std::string inWords(Price sum) {
    const std::string amount = priceText(sum);
    if (sum.currency == RewardKind::Gems) return format(T::W(1220), amount);   // “{0} gems”
    if (sum.currency == RewardKind::Stars) return format(T::W(1221), amount);  // “{0} stars”
    return amount;
}

void showSign(Image& image, RewardKind kind) {
    const Currency& currency = currencyOf(kind);
    if (currency.icon >= 0) image.show("IconSprite", currency.icon);
    else image.show("HouseIconSprite", currency.emblem);
}
