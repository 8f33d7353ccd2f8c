/*
 * Holds the event codes with their rewards and ends, and the helpers that put rewards together for
 * coupons and commands alike. redeemEvent() looks a code up, compares its end with today's date
 * and only then calls the row's function. Rewards are thus built at the moment of redeeming, when
 * random dishes are drawn and the player's birds are looked up.
 */
#include "online/codes/EventCoupons.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "economy/Pantry.h"
#include "hub/ControllCenter.h"

using namespace std::chrono_literals;

namespace {

constexpr int halloweenBird = 28;
// As an end it makes a code count as over on any date from then on, while the code is still
// recognized and gets its expiry text.
constexpr auto longAgo = 2000y / 1 / 1;

Rewards seasonsGift() { return ticketsAnd(20, {Reward::stars(10000)}); }

// May give fewer than ten, as draws that found no dish are dropped. If none is left, redeemEvent()
// declines without marking the code as used, so it can be tried again later.
Rewards tenDishes() {
    Rewards dishes = several(10, [] { return Reward::food(hub().pantry->GetRandomFood()); });
    std::erase_if(dishes, [](const Reward& dish) { return dish.uid == Pantry::none; });
    return dishes;
}

Rewards superPotions() {
    Rewards rewards = itemsOf({Item::SuperPayPotion, Item::SuperPepPotion, Item::SuperStarPotion}, 3);
    rewards.push_back(Reward::stars(5000));
    return rewards;
}

Rewards plainPotions() {
    return itemsOf(
        {Item::PayPotion, Item::SpeedPotion, Item::StudyPotion, Item::StarPotion, Item::PepPotion, Item::LovePotion},
        30);
}

// Whoever has the bird already gets 10000 stars in its place; the tickets come either way.
Rewards birdOrStars() {
    const bool owned = contains(saved().Characterdata.Cos_GetBird, halloweenBird);
    return ticketsAnd(10, {owned ? Reward::stars(10000) : Reward::birdLook(halloweenBird)});
}

// The end is the first day on which a code no longer works: with 2025y / 8 / 1 the last good day
// is July 31. The number after it is the sentence told from then on.
constexpr EventCoupon EventCouponList[]{
    {"ECSTPORSNELD", [] { return ticketsAnd(20, {Reward::gems(1000)}); }, 2025y / 8 / 1, 275},
    {"ECSTGAVROTUM", [] { return Rewards{Reward::birdLook(14)}; }},
    {"ECSTWIMSALK", tenDishes},
    {"ECSTKANDELUM907", [] { return ticketsAnd(10, {Reward::stars(5000)}); }},
    {"ECSTKANDELUM8206", [] { return ticketsAnd(10, {Reward::gems(1000)}); }},
    {"ECSTKANDELUM679", superPotions},
    {"ECST4TOVRISNE", seasonsGift, longAgo},
    {"ECST6TOVRISNE", seasonsGift, longAgo},
    {"ECST71BRAMDEL", [] { return ticketsAnd(10, {Reward::birdLook(halloweenBird)}); }, 2025y / 11 / 1},
    {"ECSTORB804", [] { return Rewards{Reward::gems(1000)}; }},
    {"ECSTORB46031", [] { return Rewards{Reward::gems(3000)}; }},
    {"ECSTORB20317", [] { return Rewards{Reward::gems(5000)}; }},
    {"ECST2TOVRISNE", seasonsGift, 2026y / 1 / 1},
    {"ECST8TOVRISNE", seasonsGift, 2026y / 2 / 1},
    {"ECST30TOVRISNE", seasonsGift, 2026y / 3 / 1},
    {"ECST60TOVRISNE", seasonsGift, 2026y / 6 / 1},
    {"ECST94PLUDOM", [] { return ticketsAnd(20); }, 2026y / 3 / 1},
    {"ECSTQWNZV5RT", plainPotions},
    {"ECST4TOVQQ", [] { return Rewards{Reward::birdLook(45)}; }},
    {"ECST90TOVRISNE", seasonsGift, 2026y / 9 / 1},
    {"ECST3WORMBINKS", seasonsGift, 2026y / 10 / 1},
    {"ECST94BRAMDEL", birdOrStars, 2026y / 11 / 1},
    {"ECST70TOVRISNE", seasonsGift, 2026y / 12 / 1},
};

}  // namespace

// Null for an unknown code. Otherwise the pointer leads into the constant table, so it stays valid
// and nobody has to free it.
const EventCoupon* findEventCoupon(const std::string& code) {
    const auto* found = std::ranges::find(EventCouponList, code, &EventCoupon::code);
    return found == std::end(EventCouponList) ? nullptr : found;
}

// The amount counts for each of the three kinds, so 20 means 60 tickets in all. They go in front
// of the other rewards.
Rewards ticketsAnd(int tickets, Rewards more) {
    using enum RewardKind;
    more.insert(more.begin(), {Reward::tickets(CostumeTicket, tickets), Reward::tickets(PetCostumeTicket, tickets),
                               Reward::tickets(PetTicket, tickets)});
    return more;
}

// The amount is for each item, not shared among them: three items with amount 3 make nine.
Rewards itemsOf(std::initializer_list<int> items, int amount) {
    Rewards rewards;
    for (const int item : items) rewards.push_back(Reward::item(item, amount));
    return rewards;
}
