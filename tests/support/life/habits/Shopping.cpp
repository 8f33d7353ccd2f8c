// The phone's shops, and those of Main Street
#include "life/Errands.h"

namespace {

// Spends gems, tickets, stars and money in the shops, with one function for each kind of visit.
// Free offers are taken on the way where there are any, and the result tells whether the purchase
// or draw itself worked. Prices and savings are checked before buying where the function does so
// itself; the rest is left to the shared errands.
bool buyClothes(Life& life) {
    const std::string offer = fmt::format("TodayCos{}", life.dice.below(3));
    if (!openApp(life, PhoneApp::CostumeMall) || !press(life, offer + "/Ads_OnebyOne")) return false;
    // The price is read only after the press on the offer's Ads_OnebyOne, and from the same offer
    // that is then bought.
    if (!canSpare(life, Price::gems(std::llround(life.amount(offer + "/Price"))))) return false;
    return press(life, offer + "/Btn_Buy") && life.sees("Panel_NomalPurchase") && life.buy() && rewarded(life);
}

bool drawClothes(Life& life) {
    if (!openApp(life, PhoneApp::CostumeMall)) return false;
    if (press(life, "AppWindows/Btn_Lock")) rewarded(life);
    return drawWithTickets(life, "Btn_InappDraw");
}

bool buyAnItem(Life& life) {
    if (!openApp(life, PhoneApp::ItemShop)) return false;
    for (const char* free : {"AppWindows/Btn_Lock", "FreeFood/Btn_Buy"})
        if (press(life, free)) rewarded(life);
    // The free things above don't count; without a bought ware the result is false.
    return buyAnyWare(life, "TodayItems") && rewarded(life);
}

// Only what is left over when a fishing rod has been saved for
bool spendStars(Life& life) {
    constexpr int plenty = 15'000;
    // The stars are checked first, so with 14,999 the app isn't even opened.
    return life.stars() >= plenty && openApp(life, PhoneApp::StarExchange) && buyAnyWare(life, "AppWindows");
}

bool buyFood(Life& life) {
    static const std::pair<Vec2, const char*> shops[]{
        {{3, -3}, "NPC_no_CSV"}, {{10, -3}, "NPC_no_Cafe"}, {{-7, -11}, "NPC_no_FastFood"}};
    // Door and keeper are drawn as a pair, so the walk ends at the shop whose keeper is visited.
    const auto [door, keeper] = life.dice.oneOf(shops);
    return goOut(life, "UniStreet") && visit(life, door, keeper) && buyAnyWare(life, "_sangin") && rewarded(life);
}

// Lottery and claw machine differ only in the shortcut that opens them; both buy the first ware.
bool tryLuck(Life& life, const std::string& counter) {
    return openShortcut(life, counter) && buyWare(life, "_sangin/Ware_0") && rewarded(life);
}

const Habit habits[]{
    {"buying clothes", Habit::Evening, 0.05f, buyClothes},
    {"drawing clothes", Habit::Evening, 0.1f, drawClothes},
    {"item shop", Habit::Evening, 0.1f, buyAnItem},
    {"star exchange", Habit::Evening, 0.1f, spendStars},
    {"food from town", Habit::Evening, 0.05f, buyFood},
    {"lottery", Habit::Evening, 0.05f, [](Life& life) { return tryLuck(life, "Ticket"); }},
    {"claw machine", Habit::Evening, 0.1f, [](Life& life) { return tryLuck(life, "Creture"); }},
};

}  // namespace
