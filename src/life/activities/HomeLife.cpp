/*
 * Keeps a player who is left alone at home busy. It chooses a plan, walks to its place, spends the
 * plan's length on the pastime, applies the outcome and hands the player back through
 * Statu_MovingSetting. While no plan with a path turns up, it tries again every 0.05 seconds, as
 * long as the player is up and at home.
 */
#include "life/activities/HomeLife.h"

#include "figures/ways/Walker.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Things.h"
#include "life/activities/HomePlans.h"
#include "life/activities/Pastimes.h"
#include "life/week/StatuControll.h"
#include "pets/walking/Patrol2.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

GameManager& mover() { return *GameManager::GM_; }

bool upAndAtHome() {
    const bool atHome = hub().MM->home && hub().MM->home->object().shown();
    return atHome && player().MyMode != isPlayerState::Locked && !hub().Statu_->inBed();
}

// The pet waits from now on, until the player is stopped.
void callPet(isPlayerPet& pet) {
    mover()._NowGetPet = pet;
    pet._patrol->waitForPlayer();
    pet.EmotionSetting(thinkingOf(Icon::Talking));
}

// The talk takes the player over.
void greetWhoeverSitsThere() {
    RoomControll& room = *hub().MM->NowRoom_;
    const int use = mover()._MyUse->Use;
    GridControll* piece = room.grid(use);
    // Two users and a full piece are both needed: a lone sitter has nobody to talk to.
    if (!piece || piece->UseList.size() < 2 || !piece->full()) return;
    if (use == Furniture::Table) player().FoodSetting(room._inviteFood);
    piece->FurTalkSetting();
}

Routine MovePath_Auto(HomePlan plan, Path path) {
    if (plan.pet) callPet(*plan.pet);
    // When the walk reports false, greeting and pastime are skipped, but the player is still
    // handed back below.
    if (co_await mover().wander(std::move(path))) {
        greetWhoeverSitsThere();
        co_await nextTick();
        // The pet is tested again after the waits, since beginPastime dereferences it.
        if (plan.pastime != Pastime::WithAPet || plan.pet) {
            const auto outcome = beginPastime(plan);
            co_await seconds(plan.length());
            // This has to come after beginPastime, because washing() reads the booked Use to tell
            // the bath from the rest.
            mover().UseReset();
            outcome();
        }
    }
    mover().Statu_MovingSetting();
}

}  // namespace

Routine AutoMovingPath_Home() {
    while (upAndAtHome()) {
        // The path is searched from the walker's cell, so the player is put on one first.
        player().walker->standOnCell();
        const auto plan = chooseHomePlan();
        Path path = plan ? findPath(player().walker->cell(), plan->where, playerWays) : Path();
        if (!path.empty()) {
            co_await MovePath_Auto(*plan, std::move(path));
            co_return;
        }
        // Choosing a plan may have booked a seat even though no path leads there, so the booking
        // is reset before the next try.
        mover().FurUseResetting();
        co_await seconds(0.05);
    }
}
