#include "economy/rewards/RewardKinds.h"

#include <climits>

#include "data/save/DataManager.h"
#include "data/tables/Collections.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Currencies.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Random.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"
#include "hub/hud/NeedBars.h"
#include "pets/NewPet.h"
#include "phone/messages/Messages.h"

namespace {

int whole(std::int64_t amount) { return static_cast<int>(std::clamp<std::int64_t>(amount, INT_MIN, INT_MAX)); }
int prizeRank(Reward reward) { return static_cast<int>(reward.kind) - static_cast<int>(RewardKind::LotteryBlank); }

void nothing(Gain&) {}

void costume(Gain& gain) {
    const Costumes& kind = costumes(gain.reward.kind);
    const int rank = kind.rank(gain.reward.uid);
    gain.capped = rank >= Costumes::topRank;
    kind.setRank(gain.reward.uid, rank + 1);
    hub().needs->EnergySetting();
    hub().needs->isStateBarSetting();
}

void item(Gain& gain) {
    const int uid = gain.reward.uid, amount = whole(gain.reward.amount);
    if (uid == Item::SkillUpHeart) change(saved().PlayTimedata).SpecUpHeart += amount;
    else gain.capped = addItem(uid, amount) < amount;
}

void food(Gain& gain) { addFood(TextSetting::FoodInfo.at(gain.reward.uid).uid); }

void fish(Gain& gain) {
    const int uid = gain.reward.uid, amount = whole(gain.reward.amount);
    RecipeData& book = change(saved().Recipedata);
    const bool first = book.Get_fish.at(uid) == 0;
    gain.capped = addFish(uid, amount) < amount;
    ++book.Fishing;
    if (!first) return;
    book.Get_fish[uid] = 1;
    hub().messages->MessageCount();
}

void money(Gain& gain) { change(saved().Goodsdata).Me_isMoney += static_cast<double>(gain.reward.amount); }

void counted(Gain& gain) {
    int& held = change(saved().Goodsdata).*currencyOf(gain.reward.kind).held;
    held = whole(held + gain.reward.amount);
}

void birdLook(Gain& gain) {
    if (contains(saved().Characterdata.Cos_GetBird, gain.reward.uid)) return;
    change(saved().Characterdata).Cos_GetBird.push_back(gain.reward.uid);
}

void prize(Gain& gain) {
    gain.prize = DistributeFromFixedFirstPrize(saved().Characterdata.lottoPrice).at(prizeRank(gain.reward) - 1);
}

void pet(Gain& gain) { gain.born = &adoptPet(gain.reward.uid, drawPetRank()); }
void rankedPet(Gain& gain) { gain.born = &adoptPet(gain.reward.uid, whole(gain.reward.amount)); }
void specialPet(Gain& gain) { gain.born = &adoptPet(dice().oneOf(GetPet), drawSpecialPetRank()); }
void superPet(Gain& gain) { gain.born = &adoptPet(dice().oneOf(GetpremiumPet), drawSpecialPetRank()); }
void bredPet(Gain& gain) { gain.born = &hatchPet(gain.reward.uid); }

std::string count(Reward reward) { return wholeNumber(static_cast<double>(reward.amount)); }

CellLook asCostume(Reward reward) {
    const Costumes& kind = costumes(reward.kind);
    CellLook look = costumeOnShow(kind.kind, reward.uid, kind.rank(reward.uid));
    look.frames.resize(1);  // what is new is seen from the front
    return look;
}
CellLook asItem(Reward reward) { return itemCell(reward.uid, whole(reward.amount)); }
CellLook asFood(Reward reward) { return foodCell(reward.uid); }
CellLook asFish(Reward reward) { return fishCell(reward.uid, whole(reward.amount)); }
CellLook asGems(Reward reward) { return {{{"ItemSprite2", 0}}, count(reward)}; }
CellLook asMoney(Reward reward) { return {{{"ItemSprite2", 1}}, moneyText(static_cast<double>(reward.amount))}; }
CellLook asEmblem(Reward reward) { return emblemCell(currencyOf(reward.kind).emblem, count(reward)); }
CellLook asBird(Reward reward) { return {{{"BirdSprite", reward.uid}}, T::W(214)}; }  // “Look”
CellLook asBlank(Reward reward) { return emblemCell(Emblem::Nothing, count(reward)); }
CellLook asNoLuck(Reward) { return emblemCell(Emblem::Nothing, T::W(293)); }  // “No luck!”
CellLook asPrize(Reward reward) {
    return emblemCell(Emblem::FirstPrize + prizeRank(reward) - 1, TextSetting::GetRankText(prizeRank(reward)));
}
CellLook asSpecies(Reward reward) { return speciesCell(reward.uid); }
CellLook asRankedPet(Reward reward) { return speciesCell(reward.uid, whole(reward.amount)); }
CellLook asSurprise(Reward) { return emblemCell(Emblem::Surprise, ""); }

struct Row {
    RewardKind kind;
    void (*apply)(Gain&);
    CellLook (*cell)(Reward);
    std::optional<Flight> flight = {};
    int pieces = 1;
    std::optional<int> icon = {};  // that flies in place of the cell's picture
};

using Kind = RewardKind;
constexpr Row rows[]{
    {Kind::Hair, costume, asCostume, Flight::Hair},
    {Kind::Clothes, costume, asCostume, Flight::Clothes},
    {Kind::Accessory, costume, asCostume, Flight::Accessory},
    {Kind::PetCostume, costume, asCostume, Flight::PetCostume},
    {Kind::Item, item, asItem, Flight::Item},
    {Kind::Food, food, asFood, Flight::Food},
    {Kind::Fish, fish, asFish},
    {Kind::BirdLook, birdLook, asBird, Flight::BirdLook},
    {Kind::Blank, nothing, asBlank},

    {Kind::Gems, counted, asGems, Flight::Gems, 5, Icon::Gem},
    {Kind::Money, money, asMoney, Flight::Money, 5, Icon::Money},
    {Kind::Stars, counted, asEmblem, Flight::Stars, 3, Icon::Star},
    {Kind::CostumeTicket, counted, asEmblem, Flight::Ticket},
    {Kind::PetCostumeTicket, counted, asEmblem, Flight::Ticket},
    {Kind::PetTicket, counted, asEmblem, Flight::Ticket},
    {Kind::SpecialCostumeTicket, counted, asEmblem, Flight::Ticket},
    {Kind::SpecialPetCostumeTicket, counted, asEmblem, Flight::Ticket},
    {Kind::SpecialPetTicket, counted, asEmblem, Flight::Ticket},
    {Kind::SuperCostumeTicket, counted, asEmblem},
    {Kind::SuperPetTicket, counted, asEmblem},

    {Kind::Pet, pet, asSpecies, Flight::Pet},
    {Kind::RankedPet, rankedPet, asRankedPet},
    {Kind::SpecialPetDraw, specialPet, asSurprise},
    {Kind::SuperPetDraw, superPet, asSurprise, Flight::Pet},
    {Kind::BredPet, bredPet, asSurprise},

    {Kind::LotteryBlank, nothing, asNoLuck},
    {Kind::FirstPrize, prize, asPrize},
    {Kind::SecondPrize, prize, asPrize},
    {Kind::ThirdPrize, prize, asPrize},
    {Kind::FourthPrize, prize, asPrize},
    {Kind::FifthPrize, prize, asPrize},
};

const Row* rowOf(RewardKind kind) {
    const auto found = std::ranges::find(rows, kind, &Row::kind);
    return found == std::end(rows) ? nullptr : found;
}

// Once it is the player's
Gain shown(const Row& row, Gain gain) {
    gain.flight = row.flight;
    gain.pieces = row.pieces;
    gain.cell = gain.born ? petOnShow(*gain.born) : row.cell(gain.reward);
    gain.picture = gain.born ? gain.born->Head : row.icon.value_or(gain.cell.frames.front().number);
    return gain;
}

}  // namespace

CellLook rewardCell(Reward reward) {
    const Row* row = rowOf(reward.kind);
    return row ? row->cell(reward) : CellLook{};
}

std::optional<Gain> grant(Reward reward) {
    const Row* row = rowOf(reward.kind);
    if (!row) return {};
    Gain gain{reward};
    row->apply(gain);
    return shown(*row, gain);
}

Gain granted(Reward reward) { return shown(*rowOf(reward.kind), {reward}); }
