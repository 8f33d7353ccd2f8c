// Where the player is, and getting elsewhere
#include "Player.h"
#include "Screen.h"
#include "SettledIn.h"
#include "data/save/DataManager.h"
#include "engine/drawing/Camera.h"
#include "engine/world/Contacts.h"
#include "home/GridControll.h"
#include "hub/ControllCenter.h"
#include "hub/start/TapToStart.h"
#include "phone/PhoneControll.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/WayIn.h"

namespace {

constexpr double arriving = 4;  // from the title to home

// The game begins with the notice board on the phone. Stories that are not about it begin without.
void arrive(Player& player) {
    player.run(arriving);
    if (hub().PC_->StartPhone) hub().PC_->object().hide();
}

// As somebody who has been through the first start and all that follows
void beginAtHome(Player& player, const Words&) {
    player.run(0.1);
    change(saved().Characterdata).Me_Name = "Ann";
    settleIn();
    hub().title->Btn_TaptoStart();
    arrive(player);
}

void goOn(Player& player, const Words&) {
    Step::take(player, {"wait", "Btn_TaptoStart"});
    Step::take(player, {"tap", "Btn_TaptoStart"});
    arrive(player);
}

void seePlace(Player&, const Words& words) {
    if (!hub().MM->NowPlace_) fail("the player is nowhere");
    const int there = static_cast<int>(hub().MM->NowPlace_->Num_Room);
    if (words[0] == "home" ? hub().MM->NowPlace_ != hub().MM->home : there != whole(words[0]))
        fail(fmt::format("the player is in {}", there));
}

// To a place by its number; those of the homes move the player in. One that is only tried out comes to the player.
void goTo(Player& player, const Words& words) {
    constexpr int homes = 25;
    if (words[0].find_first_not_of("0123456789") != words[0].npos)
        return hub().MM->show(*hub().MM->obtain(words[0]), {});
    const int id = whole(words[0]);
    if (id < homes) {
        change(saved().FurData).HouseLV = id;
        return hub().MM->HouseFirstSetting();
    }
    hub().MM->VillageCheck(PlaceId{id});
    player.run(5);  // which it takes
    seePlace(player, words);
}

// Into the house of this level, as if it had just been bought
void moveIn(Player&, const Words& words) {
    change(saved().FurData).HouseLV = whole(words[0]);
    hub().MM->MoveToMove(whole(words[0]));
}

void seeAt(Player&, const Words& words) {
    const Vec2 place = findShown(words[0]).worldPosition();
    if ((place - Vec2{number(words[1]), number(words[2])}).length() > 0.1f)
        fail(fmt::format("it stands at {:.2f} {:.2f}", place.x, place.y));
}

Vec2 whereabouts() { return hub().Player_isMe->object().worldPosition(); }

// To the cell, or to the nearest one beside it where it is taken
Path wayTo(Cell goal) {
    Path shortest = findPath(Cell::at(whereabouts()), goal, playerWays);
    if (!shortest.empty()) return shortest;
    for (const Vec2 beside : {Vec2{0, -1}, {-1, 0}, {1, 0}, {0, 1}}) {
        Path way = findPath(Cell::at(whereabouts()), Cell::at(goal.middle() + beside), playerWays);
        if (!way.empty() && (shortest.empty() || way.size() < shortest.size())) shortest = std::move(way);
    }
    return shortest;
}

// A tap on furniture, a signpost or a house leads somewhere else, and one near somebody leads to a talk.
bool leadsAway(Cell cell) {
    if (contacts().anyWithin(cell.middle(), 0.45f, Layer::NPC)) return true;
    return std::ranges::any_of(contacts().shown(), [&](const Collider* one) {
        const Object& thing = one->object();
        return (thing.component<GridControll>() || thing.component<WayIn>()) &&
               one->area().overlaps({cell.middle(), {}, 0.01f});
    });
}

// Taps as far along the way as the screen shows it; false when the player can't go on.
bool walkOn(Player& player, const Path& way) {
    const auto goal = std::find_if(way.rbegin(), way.rend(), [&](Cell cell) {
        return whyOutOfReach(cell.middle()).empty() && (cell == way.back() || !leadsAway(cell));
    });
    if (goal == way.rend()) return false;
    const Vec2 start = whereabouts();
    player.tap(camera().toPixels(goal->middle()));
    for (Vec2 before{NAN, NAN}; before != whereabouts(); player.run(0.2)) before = whereabouts();
    return whereabouts() != start;
}

// It ends early when something takes the player over on the way: a door, a talk, a window.
void walk(Player& player, const Words& words) {
    const Vec2 goal =
        words.size() == 1 ? findShown(words[0]).worldPosition() : Vec2{number(words[0]), number(words[1])};
    const Ref<Place> place = hub().MM->NowPlace_;
    Path way = wayTo(Cell::at(goal));
    if (way.empty()) fail("no way leads there");
    if (way.size() > 1 && !walkOn(player, way)) fail("the player does not move");
    for (int taps = 0; taps < 30 && hub().MM->NowPlace_ == place; ++taps)
        if (way = wayTo(Cell::at(goal)); way.size() < 2 || !walkOn(player, way)) return;
}

void use(Player& player, const Words& words) {
    const Vec2 piece = findShown(words[0]).worldPosition();
    const auto inReach = [&] { return whyOutOfReach(piece).empty(); };
    while (!inReach())  // the critter may be running over it
        if (!walkOn(player, wayTo(Cell::at(piece))) && !player.runUntil(inReach, 3))
            fail("it can't be brought into reach: " + whyOutOfReach(piece));
    player.tap(camera().toPixels(piece));
}

const Step steps[]{
    {"new", 0, [](Player&, auto&) {}},
    {"new home", 0, beginAtHome},
    {"continue", 0, goOn},
    {"place", 1, goTo},
    {"move", 1, moveIn},
    {"see place", 1, seePlace},
    {"at", 3, seeAt},
    {"walk", 1, walk},
    {"use", 1, use},
};

}  // namespace
