#pragma once

#include <array>
#include <map>
#include <set>
#include <string>

#include "hub/floor/Rewards.h"

// Holds what the screen named as price, wage or reward against what the saved game changed by: money, gems, stars,
// tickets and items. Both may come in any order; whenever the player is back home, they must be the same.
// Only money and gems that come without a tap need no name: the gem tree, lucky cats, colleagues and followers.
class Ledger {
   public:
    using enum RewardKind;
    static constexpr std::array currencies{Money,
                                           Gems,
                                           Stars,
                                           CostumeTicket,
                                           PetCostumeTicket,
                                           PetTicket,
                                           SpecialCostumeTicket,
                                           SpecialPetCostumeTicket,
                                           SpecialPetTicket,
                                           SuperCostumeTicket,
                                           SuperPetTicket};

    using Holdings = std::map<std::string, double>;  // by "money", "item 37"
    static Holdings holdings();

    Ledger();

    // The screen says so.
    void gets(Reward reward);
    void pays(Price price) { gives({price.currency, 0, price.amount}); }
    void gives(Reward reward) { gets({reward.kind, reward.uid, -reward.amount}); }

    // Until the books are next closed, and only where the screen names no number:
    void mayGet(Reward atMost);
    void mayGetATicket();                                  // as litter, critters and kind words bring now and then
    void finds(RewardKind kind) { mayFind.insert(kind); }  // there may be more of it: coins from the road, a harvest
    void finds();                                          // of anything
    void usesItems() { mayUseItems = true; }               // there may be fewer items: a gift, ingredients
    void waive() { waived = true; }                        // nothing is held against anything

    void watch(bool touched);  // after each tick
    void close();              // fails when something doesn't add up

   private:
    bool mayDiffer(const std::string& thing, double surplus);

    Holdings expected;
    std::string named, moved;  // for whoever has to find the fault
    Holdings unasked;
    double money, gems, rounding = 0;
    int treeGrown, bedsGrowing;
    std::set<RewardKind> mayFind;
    bool mayUseItems = false, waived = false;
};
