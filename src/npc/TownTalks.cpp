#include "npc/TownTalks.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "life/Calendar.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/CStringAni.h"

namespace {

// How neighbours go on with what they did before. All others stand about.
constexpr std::pair<int, Stance> poses[]{
    {5, Stance::Busy},        {29, Stance::Busy},           {32, Stance::Busy},  {34, Stance::Busy},
    {36, Stance::Busy},       {30, Stance::Talks},          {35, Stance::Talks}, {20, Stance::TurnedAway},
    {26, Stance::TurnedAway}, {24, Stance::BusyTurnedAway}, {39, Stance::Wields}};

void goOn(EmtyNPC& neighbour) {
    const auto pose = std::ranges::find(poses, neighbour.InstNPCNum, [](auto& one) { return one.first; });
    neighbour.AnimSetting(pose == std::end(poses) ? Stance::Stands : pose->second);

    if (neighbour.InstNPCNum >= 31 && neighbour.InstNPCNum <= 33) neighbour.MaskSkinSetting(Face::Cool);
}

void reward(EmtyNPC& neighbour) {
    neighbour.EmotionOff();
    ++saved().Questdata.InstNPCQuest.at(neighbour.InstNPCNum);
    save(saved().Questdata);
    give({Reward::gems(50)});
}

// In their first year, some friends would rather look at the notice board.
void turnAway(EmtyNPC& friendly) {
    const bool shy = hub().calendar->isNowGrade == 1 &&
                     contains(std::array{Friend::Nora, Friend::Rosa, Friend::Hugo}, friendly.NPCNum);
    friendly.AnimSetting(shy ? Stance::TurnedAway : Stance::Stands);
}

}  // namespace

void endTownTalk(TownTalk kind) {
    constexpr int angler = 25;
    const Ref<EmtyNPC> person = std::exchange(hub().CString_->NowTalkNPC, nullptr);
    if (!person) return;
    if (kind == friendTalk) return turnAway(*person);
    goOn(*person);
    if (person->InstNPCNum == angler) claim(change(saved().Tutodata).Tuto_Fishing, {Reward::item(Item::FishingRod)});
    if (kind == rewardingTalk) reward(*person);
}
