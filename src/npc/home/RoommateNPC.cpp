/*
 * Runs the roommate's day as an endless loop: wait, book a seat, walk there, then cook, eat or
 * rest, and reset. The reset follows every round, also one that was given up, so no booking is
 * carried into the next. Guests change the meal, and they let an activity go on even if the walk
 * failed.
 */
#include "npc/home/RoommateNPC.h"

#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "life/activities/Doing.h"
#include "npc/home/NPC_Controll.h"

void RoommateNPC::bind(Binder& b) {
    NPCWalk::bind(b);
    // Has to follow the base's bind, which creates _NPCUse and marks it as a guest's.
    _NPCUse->Kind = UseCheck::Roommate;
}

Routine RoommateNPC::live() {
    constexpr double pause = 2;
    for (;;) {
        co_await seconds(pause);
        co_await MoveCheck();
        ResetNPC();
    }
}

Routine RoommateNPC::MoveCheck() {
    using F = Furniture;
    // Entries listed twice count double: basin and table come up two times in six each, sofa and
    // own bed once.
    const int furniture = whims.oneOf({F::Basin, F::Basin, F::Table, F::Table, F::Sofa, F::RoommatesBed});
    const auto seat = book(furniture);
    if (!seat) co_return;
    // A failed walk ends the round only when nobody is invited; with guests they act from where
    // they stand.
    if (!co_await MovePath(*seat) && hub().InviteNum.empty()) co_return;
    co_await (furniture == F::Basin ? cook() : furniture == F::Table ? eat() : rest(furniture));
}

Routine RoommateNPC::cook() {
    takeUp(Icon::Cooking, Stance::BusyTurnedAway);
    co_await seconds(pastime);
    if (const auto dish = favouriteFood()) RmGetFood(*dish);
}

void RoommateNPC::RmGetFood(int food) {
    // With a full fridge the cooking was for show: no food, no bubble and no flight.
    if (foodRoom() <= 0) return;
    addFood(food);
    bubble(Bubble::AtHome, Icon::Yummy, fill(T::S(962), {{"food", foodName(food)}}));  // “Your roommate cooked for...”
    fly(Flight::Food, food, object());
}

// With guests, everybody eats what they brought.
Routine RoommateNPC::eat() {
    const bool company = !hub().InviteNum.empty();
    const std::optional<int> dish = company ? room()._inviteFood : favouriteFood();
    // A guest's dish was already served on arrival, so only the roommate's own is put on the table
    // here.
    if (dish && !company) serve(*room().Img_Food, *dish);
    Motion_Meal(dish);
    joinIn(Furniture::Table);
    co_await seconds(pastime);
    room().clearTable();
}

// From their own bed they only get others talking, who sit on the player's.
Routine RoommateNPC::rest(int furniture) {
    Motion_Phone();
    // Replaces the app that Motion_Phone chose, while the phone stays in the hand.
    if (npc() == Friend::Hugo) takeUp(whims.oneOf({Icon::Shares, Icon::Photos}));
    joinIn(furniture == Furniture::Sofa ? Furniture::Sofa : Furniture::Bed);
    co_await seconds(pastime);
}

// It is up to the player to begin a talk with the roommate.
void RoommateNPC::joinIn(int furniture) {
    if (!room().grid(furniture)->seatsPlayer()) talksAt(furniture);
}
