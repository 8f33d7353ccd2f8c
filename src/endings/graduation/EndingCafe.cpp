#include "endings/graduation/EndingCafe.h"

#include "data/texts/T.h"
#include "endings/graduation/EndingRank.h"
#include "engine/base/Random.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Sounds.h"
#include "jobs/workplace/StoreControll.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/Stage.h"
#include "ui/scenes/Voices.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

EmtyNPC& guest(int number) { return *hub().MM->_EmtyObj.at(number); }

std::pair<int, int> couple() {
    const EndingRank& ending = *hub().Ending_;
    return ending.MutualLoverKeys.at(ending.CurrentCoupleIndex);
}

// One of three lines
std::string any(int first) { return T::S(first + dice().below(3)); }

// Only a colleague is left behind the counter.
void emptyCafe() {
    auto& cafe = hub().MM->NowPlace_->object().get<StoreControll>();
    cafe.sendCustomersHome();
    cafe.WithNPC->DummyFirstSetting(0);
    cafe.WithNPC->CostumeSetting_Alba(0);
}

void seatCouple() {
    emptyCafe();
    hub().outfit->PlayerCostumeSetting();
    hub().Player_isMe->object().setWorldPosition({4, -5});
    hub().Player_isMe->AnimSetting(Stance::TurnedAway);
    hub().Player_Bird->object().setWorldPosition({4, -5});
    hub().MM->sendAway();
    const auto [first, second] = couple();
    for (auto [friendNumber, x] : {std::pair(first, 4.5f), {second, 5.5f}}) {
        const Ref<EmtyNPC> one = hub().MM->invite(friendNumber, {x, -3});
        one->AnimSetting(Stance::Stands);
        if (dice().chance(0.5f)) one->MaskSkinSetting(Face::Shy);
    }
}

Routine tellNews() {
    isPlayerState& player = stage().takePlayer();
    player.AnimSetting(Stance::TurnedAway);
    co_await seconds(3);
    co_await says(guest(0), {any(591)});  // “We wanted you to be the first to know.”
    player.EmotionSetting(Feeling::Puzzled);
    co_await seconds(3);
    co_await says(guest(1), {any(594)});  // “We're a couple!”
    sfx(Sfx::Knock);
    player.EmotionSetting(Feeling::Surprise);
    co_await seconds(3);
    co_await says(guest(0), {any(597)});  // “You should see your face!”

    EndingRank& ending = *hub().Ending_;
    if (++ending.CurrentCoupleIndex < static_cast<int>(ending.MutualLoverKeys.size())) {
        hub().MM->VillageCheck(PlaceId::EndingCafe);
        co_return;
    }
    co_await toBlack();
    ending.darken();
    hub().MM->sendAway();
    player.stand();
    co_await seconds(1);
    CStringAni::Lines thoughts{T::S(603)};  // “So much love in one café. I need more sugar.”
    // “Wait. Didn't I hear one name twice?”
    if (hasCoupleOverlap(ending.MutualLoverKeys)) thoughts.insert(thoughts.begin(), any(600));
    co_await stage().talk(nameOf(Voice::Player), thoughts);
    ending.GoRegScreen();
}

}  // namespace

void addEndingCafe(MapManager& places) {
    constexpr int cafeView = 13;
    places.add({.id = PlaceId::EndingCafe,
                .file = "Job/Job0",
                .headUp = &HeadUp::nothing,
                .music = {},
                .sky = PlaceEntry::skyAtWork,
                .view = cafeView,
                .arrange = seatCouple,
                .begin = [] { stage().play(tellNews()); }});
}
