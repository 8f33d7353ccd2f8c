/*
 * Decides what the player does next at home. Without guests, a need below 0.98 comes first, and
 * otherwise a roll sets the order in which play, craze, eating and cleaning are tried. With
 * guests, up to four pastimes are proposed in turn until one has a seat. Except for a visit to a
 * pet, a plan comes from firstFree, which books the seat and sets the player's Use, so the search
 * has to stop at the first plan found.
 */
#include "life/activities/HomePlans.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "home/GridControll.h"
#include "home/RoomControll.h"
#include "home/UseCheck.h"
#include "hub/ControllCenter.h"
#include "hub/hud/NeedBars.h"
#include "life/Buffs.h"
#include "life/Skills.h"
#include "pets/walking/Patrol2.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"
#include "world/travel/MapManager.h"

namespace {

using Choice = std::optional<HomePlan>;
using enum Pastime;

constexpr int alone = 10;  // a use at which nobody starts a talk

struct Seat {
    int furniture;
    Pastime pastime;
    // The lowest house level at which this seat is considered.
    int fromHouse = 0;
    // What the player's Use becomes. It is the furniture itself unless given: the sink books a
    // seat at the Basin but sets Use to 10.
    int use = furniture;
};
constexpr Seat table{Furniture::Table, Eating}, stove{Furniture::Basin, Cooking};
constexpr Seat bed{Furniture::Bed, OnTheBed}, restOnBed{Furniture::Bed, Resting}, sofa{Furniture::Sofa, Resting};
constexpr Seat desk{Furniture::Desk, AtTheDesk}, studyAtDesk{Furniture::Desk, Studying};
constexpr Seat books{Furniture::Bookcase, Studying, 7};
constexpr Seat washer{Furniture::Washer, Cleaning, 8}, toilet{Furniture::Toilet, Cleaning};
constexpr Seat bath{Furniture::Bath, Washing}, washstand{Furniture::Washstand, Washing};
constexpr Seat sink{Furniture::Basin, Washing, 0, alone};
constexpr Seat gymAtDesk{Furniture::Desk, Exercise}, gymAtSofa{Furniture::Sofa, Exercise, 0, alone};

int house() { return saved().FurData.HouseLV; }
int craze() { return saved().Characterdata.Me_Myboom; }

// The list is in order of preference, and the first seat to be had is booked. Later ones are not
// touched.
Choice firstFree(std::initializer_list<Seat> seats) {
    const RoomControll& room = *hub().MM->NowRoom_;
    UseCheck& player = *GameManager::GM_->_MyUse;
    for (const Seat& seat : seats) {
        // A piece that is missing or needs a higher house level is null here. Check_FurUse has to
        // answer that with a place below 0, because the piece is dereferenced right after.
        GridControll* piece = house() >= seat.fromHouse ? room.grid(seat.furniture) : nullptr;
        const int place = room.Check_FurUse(piece, player);
        if (place < 0) continue;
        player.Use = seat.use;
        return HomePlan{seat.pastime, piece->seat(place)};
    }
    return {};
}

Choice withAPet() {
    if (hub().Player_isPet.empty()) return {};
    const Ref<isPlayerPet> pet = dice().oneOf(hub().Player_isPet);
    if (!pet || pet->Pet_Key.empty() || !pet->_patrol) return {};
    if (!pet->_patrol->hasTimeForPlayer()) return {};
    // No seat is booked. The goal is the cell where the pet is now, and callPet makes it wait
    // there once the plan is carried out.
    return HomePlan{.pastime = WithAPet, .where = pet->walker->cell(), .pet = pet};
}

Choice ExecuteEat() {
    // A player crazy about cooking tries the stove first every time, others half the time.
    const bool tableFirst = craze() != Skill::Cooking && dice().chance(0.5f);
    return tableFirst ? firstFree({table, stove}) : firstFree({stove, table});
}

Choice ExecutePlay() {
    switch (dice().oneOf(std::array{OnTheBed, AtTheDesk, Resting, Studying, Exercise, WithAPet})) {
        case OnTheBed:
            return firstFree({bed, sofa, books, desk});
        case AtTheDesk:
            return firstFree({desk, bed, sofa, books});
        case Resting:
            return firstFree({sofa, bed, desk, books});
        case Studying:
            return firstFree({books, desk, bed, sofa});
        case Exercise:
            return firstFree({house() < 5 ? gymAtDesk : gymAtSofa, bed, books});
        default:
            return withAPet();
    }
}

// In a house of level 2 the washer is passed over, since it needs level 8, and the order is
// toilet, washstand, sink.
Choice ExecuteClean() { return firstFree({washer, toilet, house() >= 3 ? bath : washstand, sink}); }

Choice ExecuteMyBoom() {
    if (craze() == Skill::Cooking) return ExecuteEat();
    if (craze() == Skill::Cleaning) return firstFree({washer, toilet});
    if (craze() == Skill::Study) return firstFree({books, studyAtDesk});
    // Talking, Fitness and the hobbies all come here. Both seats give Resting, even the bed.
    return firstFree({sofa, restOnBed});
}

// Takes functions rather than finished plans, because making a plan books a seat: each is called
// only when those before it found nothing.
Choice firstOf(std::initializer_list<Choice (*)()> tries) {
    for (const auto attempt : tries)
        if (Choice plan = attempt()) return plan;
    return {};
}

struct Needs {
    // The bars are read when a Needs is created, so one object compares three fixed values.
    float hunger = hub().needs->share(NeedBars::Hungry), fun = hub().needs->share(NeedBars::Fun),
          clean = hub().needs->share(NeedBars::Clean);
    float lowest() const { return std::min({hunger, fun, clean}); }
};

// Of needs that are equally low, hunger comes first the first time and last the second.
Choice forTheLowest(const Needs& needs) {
    // Comparing floats with == works here, because lowest is an exact copy of one of the three.
    const float lowest = needs.lowest();
    const auto first = needs.hunger == lowest ? ExecuteEat : needs.fun == lowest ? ExecutePlay : ExecuteClean;
    // With hunger and fun at 0.4 and clean at 0.9, eating is tried first, then play, then eating
    // again.
    const auto second = needs.fun == lowest ? ExecutePlay : needs.clean == lowest ? ExecuteClean : ExecuteEat;
    return firstOf({first, second, ExecuteEat});
}

Choice TrySelectSoloAction() {
    constexpr float content = 0.98f;
    if (const Needs needs; needs.lowest() < content) {
        if (Choice plan = forTheLowest(needs)) {
            // Marks the plan as one of 3 seconds instead of 15. If no seat serves the need, the
            // roll below decides as if all were well.
            plan->urgent = true;
            return plan;
        }
    }
    const int mood = dice().below(100);
    // Play leads in 60 of 100 rolls, the craze in 20 and eating in 20.
    if (mood < 60) return firstOf({ExecutePlay, ExecuteMyBoom, ExecuteEat, ExecuteClean});
    if (mood < 80) return firstOf({ExecuteMyBoom, ExecutePlay, ExecuteEat, ExecuteClean});
    return firstOf({ExecuteEat, ExecutePlay, ExecuteClean, ExecuteMyBoom});
}

// Proposes a pastime that has not failed yet, by need. With hunger at 0.5, fun at 0.7 and clean at
// 0.8, the first three proposals are Cooking, Resting and Cleaning.
Pastime SelectGuestAction(const std::vector<Pastime>& tried) {
    constexpr float content = 0.99f;
    const auto untried = [&](Pastime one) { return std::ranges::count(tried, one) == 0; };
    // Draws from the values before WithAPet, 0 to 7. WithAPet and Washing are left out only
    // because they stand last in the enum, so its order matters.
    const auto anything = [] { return static_cast<Pastime>(dice().below(static_cast<int>(WithAPet))); };
    const Needs needs;
    if (needs.lowest() >= content) return anything();
    if (needs.hunger == needs.lowest() && untried(Cooking)) return Cooking;
    if (needs.fun < content && needs.fun <= needs.clean && untried(Resting)) return Resting;
    if (needs.clean < content && untried(Cleaning)) return Cleaning;
    for (const Pastime one : {Resting, OnTheBed, Eating})
        if (untried(one)) return one;
    return anything();
}

// A host does little else than cook, eat, sit and tidy up.
Choice TryGetTargetForGuestAction(Pastime pastime) {
    switch (pastime) {
        case Cleaning:
            return firstFree({house() >= washer.fromHouse ? washer : toilet});
        case Resting:
            return firstFree({house() >= 4 ? sofa : restOnBed});
        case Cooking:
            return firstFree({stove});
        case Eating:
            return firstFree({table});
        // Other pastimes give no plan and use up one of the attempts.
        default:
            return {};
    }
}

Choice TrySelectGuestAction() {
    constexpr std::size_t attempts = 4;
    std::vector<Pastime> tried;
    // The list grows each round whether or not the proposal is new, so the loop ends even when a
    // random one repeats.
    while (tried.size() < attempts) {
        tried.push_back(SelectGuestAction(tried));
        if (Choice plan = TryGetTargetForGuestAction(tried.back())) return plan;
    }
    return {};
}

}  // namespace

// Some pets hurry everything along, and some what trains a skill.
double HomePlan::length() const {
    const bool trains = pastime == Cleaning || pastime == Studying || pastime == Cooking || pastime == Exercise;
    // A pace of 0 means no buff and must become 1, or the length would be divided by zero.
    const auto orUsual = [](float pace) { return pace == 0 ? 1. : pace; };
    // A calm pastime that trains, with paces 1.25 and 1.5, lasts 15 / 1.25 / 1.5 = 8 seconds. One
    // that doesn't train ignores the second pace and lasts 12.
    return (urgent ? 3 : 15) / orUsual(Buffs::Buff_Pet_DophaminSpeed()) /
           orUsual(trains ? Buffs::Buff_Pet_SkillSpeed() : 0);
}

std::optional<HomePlan> chooseHomePlan() {
    return hub().InviteNum.empty() ? TrySelectSoloAction() : TrySelectGuestAction();
}
