/*
 * Plays a café scene for one couple at a time. seatCouple clears the customers away and invites
 * the couple at CurrentCoupleIndex; tellNews lets the two talk, raises the index and either asks
 * for place 11001 again or goes on to the closing thoughts and GoRegScreen. The index in the
 * shared EndingRank is the only link between one round and the next, so it has to be valid
 * whenever the place is entered.
 */
#include "world/places/EndingCafe.h"

#include "data/texts/T.h"
#include "endings/EndingRank.h"
#include "engine/base/Random.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "jobs/StoreControll.h"
#include "npc/EmtyNPC.h"
#include "phone/Messages.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "ui/scenes/Stage.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

EmtyNPC& guest(int number) { return *hub().MM->_EmtyObj.at(number); }

std::pair<int, int> couple() {
    const EndingRank& ending = *hub().Ending_;
    // at() rejects an index past the end, so neither this nor says may be called once tellNews has
    // raised the index past the last couple.
    return ending.MutualLoverKeys.at(ending.CurrentCoupleIndex);
}

// One of three lines
std::string any(int first) { return T::S(first + dice().below(3)); }

// Only a colleague is left behind the counter.
void emptyCafe() {
    auto& cafe = hub().MM->NowPlace_->object().get<StoreControll>();
    for (auto& customer : cafe.DummyNPC) customer->object().hide();
    if (cafe.SPNPC) cafe.SPNPC->object().hide();
    if (!cafe.WithNPC) return;
    cafe.WithNPC->DummyFirstSetting(0);
    cafe.WithNPC->CostumeSetting_Alba(0);
}

// The speaker, 0 or 1, picks both the guest who moves and the name from the couple. The line is
// taken by value so that the coroutine owns it while it is suspended.
Routine says(int speaker, std::string line) {
    const auto [first, second] = couple();
    guest(speaker).AnimSetting(0, 1);
    co_await stage().talk(hub().messages->GetNPCName(speaker == 0 ? first : second), {std::move(line)});
    guest(speaker).AnimSetting(0, 0);
}

void seatCouple() {
    constexpr int blush = 31;
    emptyCafe();
    hub().outfit->PlayerCostumeSetting();
    hub().Player_isMe->anim->vAxisRaw = 1;
    hub().Player_isMe->anim->DownSpeed = -1;
    // Earlier guests go before the couple is invited, since says counts on the two being guests 0
    // and 1, in this order.
    hub().MM->sendAway();
    const auto [first, second] = couple();
    for (auto [friendNumber, x] : {std::pair(first, 4.5f), {second, 5.5f}}) {
        const Ref<EmtyNPC> one = hub().MM->invite(friendNumber, {x, -3});
        one->AnimSetting(0, 0);
        if (dice().chance(0.5f)) one->MaskSkinSetting(blush);
    }
}

Routine tellNews() {
    constexpr int surprise = 82, joy = 79;
    isPlayerState& player = *hub().Player_isMe;
    co_await seconds(3);
    co_await says(0, any(591));
    player.EmotionSetting(surprise);
    co_await seconds(3);
    co_await says(1, any(594));
    hub()._audio->effectSetting(5);
    player.EmotionSetting(joy);
    co_await seconds(3);
    co_await says(0, any(597));

    EndingRank& ending = *hub().Ending_;
    // With two couples the index goes from 0 to 1 and the place is entered again; the next time it
    // becomes 2, which is not below 2, and the ending goes on.
    if (++ending.CurrentCoupleIndex < static_cast<int>(ending.MutualLoverKeys.size())) {
        hub().MM->VillageCheck(11001);
        co_return;
    }
    co_await hub().Panel_Black->FadeIn();
    hub().MM->sendAway();
    player.stand();
    co_await seconds(1);
    CStringAni::Lines thoughts{T::S(603)};
    if (ending.hasCoupleOverlap) thoughts.insert(thoughts.begin(), any(600));
    co_await stage().talk(T::W(131), thoughts);
    ending.GoRegScreen();
}

}  // namespace

void addEndingCafe(MapManager& places) {
    constexpr int cafeView = 13;
    // tellNews asks for this same number to bring in the next couple, so the two have to stay
    // equal.
    places.add({.id = 11001,
                .file = "Job/Job0",
                .headUp = &HeadUp::nothing,
                .music = {},
                .sky = PlaceEntry::skyAtWork,
                .view = cafeView,
                .arrange = seatCouple,
                .begin = [] { stage().play(tellNews()); }});
}
