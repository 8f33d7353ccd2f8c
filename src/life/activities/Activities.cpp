/*
 * Ties pieces of furniture to what the player does there. Activity::at finds the row for a piece;
 * its begin function poses the player and returns an icon, and its end function gives what comes
 * of it beside the need. Between the two, hub().SC_ holds the shared state: the meal, whose dish
 * is shown at the start and may go to the pantry at the end, and FunKind, the hobby. drawMeal
 * rolls the dish and whether a portion is left.
 */
#include "life/activities/Activities.h"

#include "data/save/DataManager.h"
#include "economy/Pantry.h"
#include "engine/base/Random.h"
#include "engine/world/Sprite.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "life/Skills.h"
#include "life/activities/Doing.h"
#include "life/activities/SelectControll.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"

namespace {

constexpr int toiletRoll = 2, television = 52;

RoomControll& room() { return *hub().MM->NowRoom_; }
GameManager& mover() { return *GameManager::GM_; }
int dish() { return hub().SC_->meal.food; }

// A moment at the stove, then to the table. Without a free seat there, the player eats standing.
Routine Cor_eatMotion() {
    takeUp(Icon::Cooking, Stance::BusyTurnedAway);
    co_await seconds(0.3);
    player().stand();
    co_await seconds(0.1);
    GridControll* table = room().grid(Furniture::Table);
    // A place below 0 means there is no seat. The table is used only past this test, so a room
    // without one ends in the other branch.
    if (const int place = room().Check_FurUse(table, *mover()._MyUse); place >= 0) {
        co_await mover().MoveTargetPos(table->seat(place));
        serve(*room().Img_Food, dish());
    } else {
        player().FoodSetting(dish());
    }
    takeUp(Icon::Yummy, Stance::Talks);
    co_await seconds(1);
}

// Who can't have the sofa alone moves up to the set.
Routine Cor_TVMotion() {
    if (room().Check_FurUse(room().grid(Furniture::Sofa), *mover()._MyUse) >= 0) co_return;
    co_await mover().MoveTargetPos(room().grid(Furniture::TV)->seat(0));
}

int cook() {
    // The room remembers the dish, because a player who later eats at the table with company is
    // handed this one.
    room()._inviteFood = dish();
    // The routine does the posing, first at the stove and then for the meal, so there is no takeUp
    // here.
    hub().SC_->meanwhile(Cor_eatMotion());
    return Icon::Yummy;
}

int snackAtTheSofa() {
    // Without this plate in the room the snack goes on, only unseen.
    if (room().Sp_Food2) serve(*room().Sp_Food2, dish());
    takeUp(Icon::Yummy, Stance::Talks);
    return Icon::Yummy;
}

int snackAtTheIsland() {
    if (room().Sp_Food3) serve(*room().Sp_Food3, dish());
    takeUp(Icon::Cooking, Stance::Busy);
    return Icon::Yummy;
}

void endMeal() {
    // The dish is read again here, so the meal must not be redrawn between begin and end.
    if (hub().SC_->meal.leftOver) hub().pantry->GetFood(dish());
}

void endCooking() {
    room().clearTable();
    practise(Skill::Cooking);
    endMeal();
}

int takeUpAHobby(Stance stance) {
    // The hobby is drawn at the start and kept in FunKind, because endHobby takes no argument and
    // must give its points to the hobby whose icon was shown.
    const int icon = skillIcon(hub().SC_->FunKind = dice().between(Skill::Films, Skill::count));
    takeUp(icon, stance);
    return icon;
}

int playAtTheDesk() {
    room().lendDeskItem(Item::Smartphone);
    return takeUpAHobby(Stance::Busy);
}

int playOnTheSofa() {
    player().ToolSetting(Pantry::GetHandTool());
    return takeUpAHobby(Stance::Stands);
}

int watch() {
    hub().SC_->meanwhile(Cor_TVMotion());
    takeUp(Icon::Films);
    return television;
}

int read() {
    player().ToolSetting(Item::ThickBook);
    takeUp(Icon::Study);
    return Icon::Study;
}

int useToilet() {
    player().setNude(true);
    takeUp(toiletRoll);
    return toiletRoll;
}

int wash() {
    player().AccSetting(noAccessory);
    takeUp(showerIcon, Stance::BusyTurnedAway);
    return showerIcon;
}

int bathe() {
    player().setNude(true);
    takeUp(showerIcon, Stance::Busy);
    return showerIcon;
}

int doLaundry() {
    takeUp(Icon::Cleaning, Stance::BusyTurnedAway);
    return Icon::Cleaning;
}

void endHobby() { enjoy(hub().SC_->FunKind); }
void endReading() { practise(Skill::Study, 269); }     // “I think my brain grew.”
void endLaundry() { practise(Skill::Cleaning, 267); }  // “Spick and span!”
// Fills the end column for rows that bring nothing but the need, so that no row holds a null
// function.
void nothingMore() {}

// One row for each piece: at() takes the first match, so a second row for the same furniture would
// never be found.
constexpr Activity activities[]{
    {Furniture::Basin, Activity::cooking, NeedBars::Hungry, cook, endCooking},
    {Furniture::CoffeeTable, 14, NeedBars::Hungry, snackAtTheSofa, endMeal},
    {Furniture::KitchenIsland, 16, NeedBars::Hungry, snackAtTheIsland, endMeal},
    {Furniture::Desk, 1, NeedBars::Fun, playAtTheDesk, endHobby},
    {Furniture::Sofa, 7, NeedBars::Fun, playOnTheSofa, endHobby},
    {Furniture::TV, 11, NeedBars::Fun, watch, endHobby},
    {Furniture::Bookcase, 9, NeedBars::Fun, read, endReading},
    {Furniture::Recliner, 23, NeedBars::Fun, read, endReading},
    {Furniture::Toilet, 2, NeedBars::Clean, useToilet, nothingMore},
    {Furniture::Washstand, 5, NeedBars::Clean, wash, nothingMore},
    {Furniture::Bath, 6, NeedBars::Clean, bathe, nothingMore},
    {Furniture::Washer, 10, NeedBars::Clean, doLaundry, endLaundry},
};

}  // namespace

const Activity* Activity::at(int furniture) {
    // The pointer leads into the constant table, so it stays valid and nobody has to free it.
    // Furniture without a row gives null.
    const auto row = std::ranges::find(activities, furniture, &Activity::furniture);
    return row == std::end(activities) ? nullptr : &*row;
}

bool Activity::needIsFull() const { return hub().needs->share(need) >= 1; }

// One meal in a hundred is of a new recipe, and four in ten leave something over. The very first one always does.
Meal drawMeal() {
    // Rolls 0 to 59 leave nothing over, 60 to 98 leave a portion of a known dish, and 99 brings an
    // unknown one. When no unknown recipe is left, 99 falls through to a known dish with nothing
    // over.
    const int roll = dice().below(100);
    if (roll == 99) {
        if (const int unknown = Pantry::GetRandomRecipe(); unknown >= 0) return {unknown, true};
    }
    const int known = Pantry::GetRandomFood();
    // Below 0 there is no known dish to pick, so the meal is dish 0, with a portion over.
    if (known < 0) return {0, true};
    return {known, roll >= 60 && roll < 99};
}
