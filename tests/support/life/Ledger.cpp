#include "life/Ledger.h"

#include <numeric>

#include "Step.h"
#include "creatures/critters/Santa.h"
#include "data/records/ItemData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "hub/hud/ResultPanel.h"
#include "life/Reading.h"
#include "world/player/isPlayerPet.h"

namespace {

constexpr auto moneyName = "money";

std::string nameOf(RewardKind kind, int uid = 0) {
    if (kind == RewardKind::Money) return moneyName;
    if (kind == RewardKind::Item) return fmt::format("item {}", uid);
    return kind == RewardKind::Gems    ? "gems"
           : kind == RewardKind::Stars ? "stars"
                                       : fmt::format("ticket {}", static_cast<int>(kind));
}

// Hearts are not kept in the bag, and of an animal it counts the weeks that it stays.
bool isOnTheBooks(int item) { return item != Item::SkillUpHeart && !contains(LivestackList, item); }

// In seconds. It only rises when a bed has been harvested, which they do by themselves.
int mushroomsGrowing() {
    return std::reduce(saved().PlayTimedata.FieldTime.begin(), saved().PlayTimedata.FieldTime.end());
}

// At one stroke, if they all earn in the same tick
double mostThatPetsEarn() {
    double sum = 0;
    for (auto& figure : hub().Player_isPet)
        if (const PetData* pet = figure ? PetList::PetDataDic.find(figure->Pet_Key) : nullptr)
            sum += earningsOfPet(pet->Num, pet->Rank);
    return sum;
}

}  // namespace

Ledger::Holdings Ledger::holdings() {
    Holdings all;
    for (const RewardKind kind : currencies) all[nameOf(kind)] = balance(kind);
    for (const auto& [uid, item] : ItemList::ItemDataDic)
        if (isOnTheBooks(uid)) all[nameOf(Item, uid)] = item.Num;
    return all;
}

Ledger::Ledger()
    : expected(holdings()),
      money(balance(Money)),
      gems(balance(Gems)),
      treeGrown(saved().PlayTimedata.TreeTime),
      bedsGrowing(mushroomsGrowing()) {}

void Ledger::gets(Reward reward) {
    if (reward.kind == Item && !isOnTheBooks(reward.uid)) return;
    const auto amount = static_cast<double>(reward.amount);
    expected[nameOf(reward.kind, reward.uid)] += amount;
    named += fmt::format(", {} {:+}", nameOf(reward.kind, reward.uid), reward.amount);
    if (reward.kind == Money) rounding += roundingOf(amount);
}

void Ledger::mayGet(Reward atMost) { unasked[nameOf(atMost.kind, atMost.uid)] += static_cast<double>(atMost.amount); }

void Ledger::mayGetATicket() {
    for (const RewardKind kind : {CostumeTicket, PetCostumeTicket, PetTicket}) mayGet(Reward::tickets(kind));
}

void Ledger::finds() {
    mayFind.insert(currencies.begin(), currencies.end());
    finds(Item);
}

// The first day is a story, which sets the purse as it needs it.
void Ledger::watch(bool touched) {
    const bool told = touched || hub().Panel_Result->object().shown();  // which names what it brings
    waived |= !saved().Tutodata.FirstDone;
    const int grown = saved().PlayTimedata.TreeTime;
    if (grown < std::exchange(treeGrown, grown) && touched) mayFind.insert({Money, Gems});  // just under a tap
    if (const int growing = mushroomsGrowing(); growing > std::exchange(bedsGrowing, growing))
        for (const int mushroom : Mushroom_num)
            mayGet(Reward::item(mushroom, std::ssize(saved().PlayTimedata.FieldTime)));
    for (auto [kind, before] : {std::pair{Money, &money}, {Gems, &gems}}) {
        const double change = balance(kind) - std::exchange(*before, balance(kind));
        if (change == 0) continue;
        moved += fmt::format(", {} {:+}", nameOf(kind), change);
        const bool smallFind = kind == Gems && change <= 2;  // a colleague's or a little Santa's, in the tick of a tap
        if (change > 0 && (!told || smallFind)) unasked[nameOf(kind)] += change;
        else if (kind == Money) unasked[moneyName] += mostThatPetsEarn();
        else if (santaAtHome) mayGet(Reward::gems(2));  // who may run into the player just then
    }
}

bool Ledger::mayDiffer(const std::string& thing, double surplus) {
    const double slack = thing == moneyName ? rounding : 0;
    if (waived || (surplus >= -slack && surplus <= slack + unasked[thing])) return true;
    const bool item = thing.starts_with("item");
    if (surplus < 0) return item && mayUseItems;
    return std::ranges::any_of(mayFind, [&](RewardKind kind) { return kind == Item ? item : nameOf(kind) == thing; });
}

void Ledger::close() {
    Holdings surplus = holdings();
    for (const auto& [thing, amount] : expected) surplus[thing] -= amount;
    std::string faults;
    for (const auto& [thing, amount] : surplus)
        if (!mayDiffer(thing, amount)) faults += fmt::format(" {} {:+.0f}", thing, amount);
    if (!faults.empty())
        fail(fmt::format("the saved game is off by{}\n    the screen named{}\n    the purse saw{}", faults, named,
                         moved));
    *this = Ledger();
}
