#include <benchmark/benchmark.h>

#include "data/records/MessageData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "home/HomePets.h"
#include "home/RoomGuests.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "hub/floor/Bag.h"
#include "hub/start/TapToStart.h"
#include "pets/NewPet.h"
#include "pets/PetGroups.h"
#include "phone/PhoneControll.h"

namespace {

void play(App& app, int seconds) {
    for (int tick = 0; tick < seconds * 60; ++tick) app.tick();
}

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
    const std::filesystem::path folder = "/dev/shm/dandelion-bench";
    setDataFolder(folder);
    {
        App app(App::Fixed{});
        Game game;
        game.open();
        play(app, 1);
        saved().Tutodata.StartDone = saved().Tutodata.FirstDone = true;
        saved().FurData.HouseLV = 24;
        hub().title->Btn_TaptoStart();
        play(app, 5);
        hub().PC_->_Exit();
        fillTheHouse();
        play(app, 5);
        for (auto _ : state) app.tick();
        state.counters["pets"] = static_cast<double>(hub().Player_isPet.size());
        state.counters["creatures"] = static_cast<double>(hub().CretureList.size());
        state.counters["home"] = saved().FurData.HouseLV;
    }
    std::filesystem::remove_all(folder);
}
BENCHMARK(fullHouse)->Unit(benchmark::kMicrosecond)->Iterations(60 * 120);

}  // namespace
