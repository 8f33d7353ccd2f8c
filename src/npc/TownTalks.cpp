#include "npc/TownTalks.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "economy/ItemGet.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/CStringAni.h"

namespace {

constexpr int gems = 6, item = 3;  // kinds of rewards

// How neighbours go on with what they did before. All others stand about.
constexpr struct {
    int neighbour, v, motion;
} poses[]{{5, 0, 2},  {29, 0, 2},  {32, 0, 2},  {34, 0, 2}, {36, 0, 2}, {30, 0, 1},
          {35, 0, 1}, {20, 1, -1}, {26, 1, -1}, {24, 1, 3}, {39, 0, 11}};

void goOn(EmtyNPC& neighbour) {
    const auto pose = std::ranges::find(poses, neighbour.InstNPCNum, [](auto& one) { return one.neighbour; });
    if (pose == std::end(poses)) neighbour.AnimSetting(0, 0);
    else neighbour.AnimSetting(pose->v, pose->motion);

    constexpr int thoughtful = 27;
    if (neighbour.InstNPCNum >= 31 && neighbour.InstNPCNum <= 33) neighbour.MaskSkinSetting(thoughtful);
}

void giveFishingRod() {
    constexpr int fishingRod = 129;
    if (std::exchange(saved().Tutodata.Tuto_Fishing, true)) return;
    save(saved().Tutodata);
    hub().IG_->give({{item, fishingRod, 1}});
}

void reward(EmtyNPC& neighbour) {
    neighbour.EmotionOff();
    ++saved().Questdata.InstNPCQuest.at(neighbour.InstNPCNum);
    save(saved().Questdata);
    hub().IG_->give({{gems, 0, 50}});
}

// In their first year, some friends would rather look at the notice board.
void turnAway(EmtyNPC& friendly) {
    const bool shy = hub().calendar->isNowGrade == 1 && contains(std::array{6, 9, 11}, friendly.NPCNum);
    if (shy) friendly.AnimSetting(1, -1);
    else friendly.AnimSetting(0, 0);
}

}  // namespace

void endTownTalk(TownTalk kind) {
    constexpr int angler = 25;
    const Ref<EmtyNPC> person = std::exchange(hub().CString_->NowTalkNPC, nullptr);
    if (!person) return;
    if (kind == friendTalk) return turnAway(*person);
    goOn(*person);
    if (person->InstNPCNum == angler) giveFishingRod();
    if (kind == rewardingTalk) reward(*person);
}
