#include <benchmark/benchmark.h>

#include "data/records/ItemData.h"
#include "data/records/MessageData.h"
#include "data/records/MyAccData.h"
#include "data/records/MyCostumeData.h"
#include "data/records/MyHairData.h"
#include "data/records/PetData.h"
#include "data/save/DataManager.h"
#include "engine/platform/DataFolder.h"

namespace {

// A game of many years: every wardrobe full, all pets that fit, and long talks with everybody
void playForYears() {
    for (int uid = 0; uid < 270; ++uid) {
        MyHairList::MyHairDataDic[uid].Rank = 1;
        MyCostumeList::MyCostumeDataDic[uid].Rank = 1;
        MyAccList::MyAccDataDic[uid].Rank = 1;
        ItemList::ItemDataDic[uid].Num = uid;
    }
    for (int i = 0; i < 150; ++i) PetList::PetDataDic["pet" + std::to_string(i)].Name = "Sir Cap-a-lot";
    for (int person = 0; person < 13; ++person) MessageList::MessageDataDic[person].Txtdata.resize(300);
}

const std::filesystem::path folder = "/dev/shm/dandelion-bench";

// Everything but the disk's own flush, which costs nothing in memory. The goals are 1 ms for a record and 15 ms for
// all.
void save(benchmark::State& state, std::span<const SaveFile> files) {
    setDataFolder(folder);
    playForYears();
    for (auto _ : state) {
        for (auto& file : files) saved().mark(file);
        saved().finishWriting();
    }
    DataManager::close();
    std::filesystem::remove_all(folder);
}
BENCHMARK_CAPTURE(save, record, saveFiles().first(1))->Unit(benchmark::kMicrosecond)->UseRealTime();
BENCHMARK_CAPTURE(save, all, saveFiles())->Unit(benchmark::kMicrosecond)->UseRealTime();

}  // namespace
