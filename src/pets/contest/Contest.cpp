/*
 * Turns a pet's love into a jump chance, a run of lucky jumps into a step count, and that count
 * into a prize. The entered pet, the points and the number of games live in the save, so nothing
 * is kept here between calls. A caller asks whyNotPlay first, since the pet and the point are not
 * checked again later; after each game it draws one prize by the step reached and counts the game
 * once.
 */
#include "pets/contest/Contest.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Creatures.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/rewards/Draws.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "hub/floor/Cards.h"

namespace {

constexpr Milestone gamesPlayed[]{{1, 163}, {50, 164}, {100, 165}};
constexpr Milestone stepsReached[]{{5, 166}, {10, 167}, {20, 168}, {30, 169}, {50, 170}, {100, 171}};

// The number in brackets is the length of the range with both ends: 93 to 109 makes 17 ids.
constexpr auto seeds = ids<17>({{93, 109}});
constexpr auto produce = ids<12>({{110, 121}});
constexpr auto splashPets = ids<9>({{32, 40}});
constexpr std::array heart{Item::SkillUpHeart}, blaster{Item::Blaster};

// A prize only refers to its list of ids, so the list has to live as long as the table of tiers
// does.
constexpr ContestPrize item(std::span<const int> oneOf, int word) { return {RewardKind::Item, oneOf, 1, word}; }
constexpr ContestPrize foods(int count) { return {RewardKind::Food, {}, count, 28}; }
constexpr ContestPrize money(int amount) { return {RewardKind::Money, {}, amount, 160}; }
constexpr ContestPrize stars(int amount) { return {RewardKind::Stars, {}, amount, 316}; }
constexpr ContestPrize costumeTickets(int count) { return {RewardKind::CostumeTicket, {}, count, 209}; }
constexpr ContestPrize accessoryTickets(int count) { return {RewardKind::PetCostumeTicket, {}, count, 210}; }
constexpr ContestPrize petTickets(int count) { return {RewardKind::PetTicket, {}, count, 211}; }
constexpr ContestPrize splashPet{RewardKind::Pet, splashPets, 1, 650};
constexpr ContestPrize superCostumeTicket{RewardKind::SuperCostumeTicket, {}, 1, 645};
constexpr ContestPrize superPetTicket{RewardKind::SuperPetTicket, {}, 1, 643};

// Must stay sorted by fromStep and begin at 0, because drawPrize searches it by halves and steps
// back one place from what it finds.
constexpr PrizeTier tiers[]{
    {0,
     {item(CreatureRank_nomal, 478), item(Mushroom_num, 466),  // “Creature” “Ingredients”
      item(seeds,
           619),  // “Seeds”
      foods(1),
      item(heart,
           317),  // “Hearts”
      money(100'000)}},
    {6,
     {item(CreatureRank_rare, 478), item(Potion_num_nomal, 406),  // “Creature” “Potion”
      item(produce,
           620),  // “Produce”
      foods(2), stars(500), money(1'000'000)}},
    {11,
     {splashPet, item(Potion_num_Super, 406),  // “Potion”
      item(blaster,
           29),  // “Items”
      foods(3), stars(1'000), money(5'000'000)}},
    {21,
     {splashPet, item(Potion_num_Epic, 406), superCostumeTicket, costumeTickets(5), accessoryTickets(5),  // “Potion”
      petTickets(3)}},
    {31, {splashPet, superPetTicket, superCostumeTicket, costumeTickets(10), accessoryTickets(10), petTickets(5)}},
};

}  // namespace

const PetData* enteredPet() {
    const std::string& code = saved().StatData.MiniGame_petUid;
    const PetData* pet = PetList::PetDataDic.find(code);
    // A code whose pet is no longer in the list is wiped here. An empty code needs no change to
    // the save.
    if (!pet && !code.empty()) change(saved().StatData).MiniGame_petUid.clear();
    return pet;
}

// Love 2500 gives 25, and from 4000 on it stays at 40, so jumpChance runs from 50 to 90.
float loveBonus(float love) { return std::clamp(love * 0.01f, 0.f, 40.f); }
float jumpChance(float love) { return 50 + loveBonus(love); }
bool RollSuccess(float chance) { return chance >= 100 || dice().chance(chance / 100); }

int playUnseen(float chance) {
    // Without this bound a chance of 100 would keep the loop going for ever.
    constexpr int farBank = 1'000;
    int step = 0;
    while (step < farBank && RollSuccess(chance)) ++step;
    return step;
}

Refusal whyNotChoose() { return PetList::PetDataDic.empty() ? T::S(929) : Refusal(); }  // “You don't have a pet yet.”

Refusal whyNotPlay(int games) {
    if (const Refusal without = whyNotChoose()) return without;
    if (saved().Goodsdata.MiniPoint < games)
        return fill(T::S(217), {{"name",          // “{name}? Not enough yet!”
                                 T::W(646)}});    // “Contest Points”
    // Passing this last check is what lets callers use enteredPet() without looking for null.
    return enteredPet() ? Refusal() : T::S(223);  // “Please choose first.”
}

void countGame(int step) {
    GoodsData& goods = change(saved().Goodsdata);
    goods.MiniPoint = std::max(0, goods.MiniPoint - 1);
    // Raised before it is compared, so the very first game counts as 1.
    award(++goods.MiniGameEx, gamesPlayed);
    award(step, stepsReached);
}

Rewards ContestPrize::draw() const {
    // Food is drawn anew for each piece, so three foods may be three kinds. Other kinds make one
    // reward with the whole amount, and id 0 where there is no list to draw from.
    if (kind != RewardKind::Food) return {{kind, oneOf.empty() ? 0 : dice().oneOf(oneOf), amount}};
    return several(amount, [] { return Reward::food(drawAnyFood()); });
}

std::span<const PrizeTier> prizeTiers() { return tiers; }

Rewards drawPrize(int step) {
    // Finds the first tier that starts above the step, then goes back one. Step 7 finds the tier
    // from 11 and gets the one from 6; step 40 finds the end and gets the last.
    const PrizeTier& tier = *std::prev(std::ranges::upper_bound(tiers, step, {}, &PrizeTier::fromStep));
    return dice().oneOf(tier.prizes).draw();
}
