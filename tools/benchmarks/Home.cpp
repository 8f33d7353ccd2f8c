/*
 * Times the ticks of a crowded home. NewHome starts the game in a house, fillTheHouse then brings
 * in pets, creatures and invited guests through the hub, and the measured loop runs nothing but
 * ticks. The counters are read from the hub afterwards, so they tell how many pets and creatures
 * it really held.
 */
#include <benchmark/benchmark.h>

#include "NewHome.h"
#include "data/records/MessageData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "home/HomePets.h"
#include "home/RoomGuests.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "pets/NewPet.h"
#include "pets/PetGroups.h"

namespace {

void fillTheHouse() {
    for (int species : {7, 9, 0, 1, 25}) PetGroups::add(PetGroup::Home, adoptPet(species, 5).Code);
    hub().pets->PlayerPetSetting();
    for (int creature : {Item::HappyHamster, Item::LittleGhost, Item::DaisyAlpaca, Item::SpaceJelly}) {
        addItem(creature);
        saved().Characterdata.CreatureList.push_back(creature);
    }
    hub().guests->CreatureCheck();
    hub().InviteNum = {Friend::Nora, Friend::Timo, Friend::Lila, Friend::Rosa};
    for (int guest : hub().InviteNum) MessageList::MessageDataDic[guest].Love = 500;
    hub().guests->InviteNPCFigureGet();
}

// The largest home with all the pets, creatures and guests that it holds. The goal is 0.2 ms.
void fullHouse(benchmark::State& state) {
    NewHome home(topHouse);
    fillTheHouse();
    // These 300 ticks keep the first work for the newcomers out of the measured time.
    home.play(5);
    for (auto _ : state) home.app.tick();
    state.counters["pets"] = static_cast<double>(hub().Player_isPet.size());
    state.counters["creatures"] = static_cast<double>(hub().CretureList.size());
    state.counters["home"] = saved().FurData.HouseLV;
}
// 7200 ticks are two minutes of play.
BENCHMARK(fullHouse)->Unit(benchmark::kMicrosecond)->Iterations(60 * 120);

}  // namespace
