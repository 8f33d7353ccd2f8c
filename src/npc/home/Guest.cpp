// NPCWalk, as far as it is about a guest

#include "data/records/MessageData.h"
#include "data/save/DataManager.h"
#include "data/texts/Labels.h"
#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Telling.h"
#include "life/activities/Doing.h"
#include "npc/home/NPCWalk.h"
#include "npc/home/NPC_Controll.h"

namespace {

// Where there is no sofa yet, one sits on the bed. The bathroom is taken by whoever does the laundry.
int furnitureFor(int mode, const RoomControll& room) {
    switch (mode) {
        case Mode::Meal:
            return Furniture::Table;
        case Mode::Dishes:
            return Furniture::Basin;
        case Mode::Lounge:
            return room.grid(Furniture::Sofa) ? Furniture::Sofa : Furniture::Bed;
        case Mode::Desk:
            return Furniture::Desk;
        default:
            return Furniture::Toilet;
    }
}

// The greeting shows even when there is no room; only the food and its flight depend on the check.
// The caller has marked the treat as given by then, so a refused dish isn't offered again on a
// later start.
void share(int food, NPC_Controll& guest) {
    const std::string dish = foodName(food);
    bubble(Bubble::AtHome, Icon::Wave, format(T::S(377), guest.name(), dish));  // “{0} brought a treat: {1}!”
    if (refused(whyNoRoomForFood())) return;
    addFood(food);
    fly(Flight::Food, food, guest.object());
    bubble(Bubble::AtHome, Icon::Yummy, fill(T::S(216), {{"food", dish}}));  // “For your fridge: {food}!”
}

}  // namespace

// Only the first start walks in; a restart after arrival waits a second and goes on. The pause in
// the loop matters too: a check that finds no seat ends at once, and without it the loop would
// spin.
Routine NPCWalk::visit() {
    constexpr double pause = 1;
    if (arrived) co_await seconds(pause);
    else co_await Cor_InviteFirst();
    const std::vector<int> modes = TextSetting::NPCNameInfo.at(npc()).InviteMode;
    while (!modes.empty()) {
        co_await InviteCheck(whims.oneOf(modes));
        ResetNPC();
        co_await seconds(pause);
    }
}

Routine NPCWalk::Cor_InviteFirst() {
    co_await seconds(0.02);
    const GridControll* table = room().grid(Furniture::Table);
    co_await MovePath((table ? table : room().grid(Furniture::Basin))->seat(0));
    // Set as soon as the walk ends, whether or not a way was found. A restart during the walk
    // still finds it false and walks in again.
    arrived = true;
    const auto food = favouriteFood();
    if (!food) co_return;
    room()._inviteFood = *food;
    if (room().Img_Food) serve(*room().Img_Food, *food);
    bool& treated = change(MessageList::MessageDataDic)[npc()].Treat;
    // The exchange answers the old value and leaves true, so the food is shared once for as long
    // as the flag stays set. Without a favourite food this isn't reached, and the flag stays as it
    // was.
    if (!std::exchange(treated, true)) share(*food, *_NPC);
}

Routine NPCWalk::InviteCheck(int mode) {
    const int furniture = furnitureFor(mode, room());
    // A nap goes to seat 1 of the bed without booking it. For other modes a full piece ends the
    // check, and visit rolls again.
    std::optional<Cell> goal = mode == Mode::Nap ? room().grid(Furniture::Bed)->seat(1) : book(furniture);
    if (!goal) co_return;
    if (mode == Mode::Laundry) {
        // Laundry has just booked the toilet through the default of furnitureFor. Only Use and the
        // goal change to the washer; without a washer the guest goes to the toilet's seat.
        _NPCUse->Use = Furniture::Washer;
        if (const GridControll* washer = room().grid(Furniture::Washer)) goal = washer->seat(0);
    }
    co_await MovePath(*goal);
    takeUpAsGuest(mode);
    // For a nap, furniture holds the unused default, the toilet, so it must not be asked for a
    // talk.
    if (mode != Mode::Nap) talksAt(furniture);
    co_await seconds(pastime);
}

// Laundry and Shower share one value, which means laundry for a guest. Modes without a case, such
// as Wash, have booked the toilet and just stand there for the pastime.
void NPCWalk::takeUpAsGuest(int mode) {
    switch (mode) {
        case Mode::Nap:
            return Motion_Bed();
        case Mode::Toilet:
            return Motion_Toilet();
        case Mode::Meal:
            return Motion_Meal(room()._inviteFood);
        case Mode::Dishes:
            return takeUp(dishesIcon, Stance::BusyTurnedAway);
        case Mode::Lounge:
            return lounge();
        case Mode::Desk:
            return takeUp(npc() == Friend::Hugo ? Icon::Shares : Icon::Study, Stance::Busy);
        case Mode::Laundry:
            return takeUp(Icon::Cleaning, Stance::BusyTurnedAway);
    }
}

// The younger ones try what is plugged into the television.
void NPCWalk::lounge() {
    if (npc() < Friend::Timo || !room().grid(Furniture::TV)) return Motion_Phone();
    const int plugged = saved().Characterdata.NowTVItem;
    // With anything else plugged in, or nothing, they stay as they are, with empty hands.
    if (plugged != Item::GameConsole && plugged != Item::DiscPlayer) return;
    _NPC->HanditemSetting(plugged == Item::GameConsole ? Item::Controller : Item::Smartphone);
    takeUp(plugged == Item::GameConsole ? Icon::Games : Icon::Fun);
}
