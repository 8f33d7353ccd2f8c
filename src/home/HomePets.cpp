#include "home/HomePets.h"

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "engine/base/Random.h"
#include "home/RoomControll.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "pets/PetGroups.h"
#include "world/player/isPlayerPet.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

std::vector<int> accessories(bool (*counts)(const std::string& pet)) {
    std::vector<int> worn;
    for (const auto& [key, pet] : PetList::PetDataDic)
        if (pet.Acc != 0 && counts(key) && !contains(worn, pet.Acc)) worn.push_back(pet.Acc);
    return worn;
}

isPlayerPet* figureOf(const std::string& key) {
    for (const auto& figure : hub().Player_isPet)
        if (figure && figure->Pet_Key == key) return figure.get();
    return nullptr;
}

// Beside those who sit or lie there
Vec2 floorAt(Vec2 spot) {
    for (const Vec2 aside : {Vec2{0, 0}, {0, -1}, {-1, 0}, {2, 0}, {0, 1}})
        if (isFree(Cell::at(spot + aside), animalWays)) return spot + aside;
    return spot;
}

// Where the floor is free shows only while the player is there. Otherwise a pet waits where she comes in.
Vec2 somewhereAtHome() {
    const Place& home = *hub().MM->home;
    if (!home.object().shown()) return home.spot("Start_Room");
    const std::vector<Vec2> spots =
        home.spots(dice().oneOf({"BedPos", "BasinPos", "PetFoodPos", "DeskPos", "Start_Room"}));
    return floorAt(spots.empty() ? home.spot("Start_Room") : spots.front());
}

void letIn(const std::string& key) {
    Object& figure = hub().MM->NowRoom_->object().add("Pet");
    figure.setWorldPosition(somewhereAtHome());
    hub().Player_isPet.emplace_back(figure.add<isPlayerPet>())->PetFirstSetting(key);
}

}  // namespace

bool HomePets::inUse(const std::string& pet) {
    return std::ranges::any_of(petGroups, [&](PetGroup group) { return PetGroups::holds(group, pet); });
}

std::vector<int> HomePets::PetCostumeStringList() {
    return accessories([](const std::string&) { return true; });
}

std::vector<int> HomePets::PetCostumeEnergyList() { return accessories(inUse); }

void HomePets::PlayerPetSetting() {
    PetGroups::forgetMissing();
    const auto& along = PetGroups::along(PetGroup::Home);
    for (const auto& figure : hub().Player_isPet)
        if (figure && !PetGroups::holds(PetGroup::Home, figure->Pet_Key)) figure->object().destroy();
    std::erase(hub().Player_isPet, Ref<isPlayerPet>());
    for (auto key = along.rbegin(); key != along.rend(); ++key)
        if (!figureOf(*key)) letIn(*key);
    hub().MM->NowRoom_->PetFoodCheck();
    hub().needs->EnergySetting();
}

void HomePets::PetCostumeResetting(const std::string& pet) {
    if (isPlayerPet* figure = figureOf(pet)) figure->PetFirstSetting(pet);
}
