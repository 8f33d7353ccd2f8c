/*
 * Times single actions in the bag of a player who owns a great deal. The benchmarks share one
 * course: a game is loaded in a folder of its own, filled by ownEverything and opened at a panel,
 * then each round times one action together with a tick. Tabs, sorting and scrolling reach their
 * objects by name, so those names must match the ones in the bag.
 */
#include <benchmark/benchmark.h>

#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "data/save/SavedGame.h"
#include "data/texts/TextSetting.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/ui/ScrollView.h"
#include "engine/world/Tappable.h"
#include "home/bag/NewCosInven.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"
#include "hub/floor/Bag.h"
#include "pets/NewPet.h"

namespace {

void ownEverything() {
    // Ranks stay within 1 to 90 but do not rise steadily, which gives sorting something to do: uid
    // 12 gets 85, uid 13 gets 2.
    for (CostumeKind kind : costumeKinds)
        for (int uid = 0; uid < costumes(kind).count; ++uid) costumes(kind).setRank(uid, 1 + uid * 7 % 90);
    for (int uid = 0; uid < 147; ++uid) addItem(uid, 1 + uid % 9);
    // 200 pets make eight for each number from 0 to 24.
    for (int pet = 0; pet < 200; ++pet) adoptPet(pet % 25, 1 + pet % 5);
    saved().Tutodata.ShortTuto_Cos = true;
    saved().Settingdata.Sort_Kind_Cos = saved().Settingdata.Sort_Kind_Pet = saved().Settingdata.Sort_Kind_Item = 1;
}

NewCosInven& bag() { return *hub().inventory; }
void tap(const char* button) { bag().object().find(button)->get<Tappable>().onTap(); }

// Each with the tick that lays it out. The goal is 8 ms, also for the slowest.
void inventory(benchmark::State& state, int panel, void (*use)(int panel, int round)) {
    const std::filesystem::path folder = "/dev/shm/dandelion-bench";
    setDataFolder(folder);
    {
        // The inner block ends the game and the app before their folder is removed.
        App app(App::Fixed{});
        TextSetting::TextFirstSetting();
        const Game game;
        loadSavedGame();
        ownEverything();
        bag().open(panel);
        app.picture();
        double slowest = 0;
        for (int round = 0; auto _ : state) {
            const auto begin = std::chrono::steady_clock::now();
            use(panel, round++);
            app.tick();
            // The library reports an average, which would hide one slow round, so the worst is
            // kept here.
            slowest = std::max(
                slowest, (std::chrono::steady_clock::now() - begin) / std::chrono::duration<double, std::milli>(1));
        }
        state.counters["slowest, ms"] = slowest;
    }
    std::filesystem::remove_all(folder);
}

void reopen(int panel, int) {
    bag().Panel_Exit();
    bag().open(panel);
}
void changeTab(int, int round) { tap(std::array{"Btn_GoMyCos", "Btn_GoMyAcc", "Btn_GoMyHair"}[round % 3]); }
void sort(int, int) { tap("Btn_SortSetting_UpDown_Pet"); }
// Each round moves on by 65, from 0 up to 3835 in the last of 60 rounds.
void scroll(int, int round) { bag().object().find("TrsInvenList")->get<ScrollView>().scrollTo(round % 60 * 65.f); }

#define INVENTORY(name, panel, use) \
    BENCHMARK_CAPTURE(inventory, name, NewCosInven::panel, use)->Unit(benchmark::kMillisecond)->Iterations(60)
INVENTORY(openCostumes, CostumePanel, reopen);
INVENTORY(openPets, PetPanel, reopen);
INVENTORY(changeTab, CostumePanel, changeTab);
INVENTORY(sortCostumes, CostumePanel, sort);
INVENTORY(sortPets, PetPanel, sort);
INVENTORY(scrollCostumes, CostumePanel, scroll);
INVENTORY(scrollPets, PetPanel, scroll);

}  // namespace
