// Where the player is, and getting elsewhere
#include "Player.h"
#include "Screen.h"
#include "SettledIn.h"
#include "Walking.h"
#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/start/TapToStart.h"
#include "phone/PhoneControll.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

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

void walk(Player& player, const Words& words) {
    const Vec2 goal =
        words.size() == 1 ? findShown(words[0]).worldPosition() : Vec2{number(words[0]), number(words[1])};
    if (const std::string why = walkByTaps(player, goal); !why.empty()) fail(why);
}

void use(Player& player, const Words& words) {
    if (const std::string why = tapAfterAWalk(player, findShown(words[0])); !why.empty()) fail(why);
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
