/*
 * Carries a shift or a class from its beginning to the way home, and works out beforehand what it
 * costs and whether the player is fit for it. begin makes the object the running one and clears
 * its counts, drain and earnStar add to them hour by hour, and finish turns them into a result and
 * ends the running state. wayHome is static and needs nothing of the work but its month, which
 * also decides on a winter visitor.
 */
#include "life/work/TimedWork.h"

#include "creatures/critters/Cockroach.h"
#include "creatures/critters/Santa.h"
#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Text.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Things.h"
#include "hub/hud/NeedBars.h"
#include "npc/home/NPCWalk.h"
#include "ui/dialogs/TrsBG.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/travel/HeadUp.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

// Around New Year somebody may have come while the player was out: in December to the bed, in January to the gate.
void letWinterVisitorIn() {
    // The month in which the work began, even if the real one has changed since.
    const int month = TimedWork::realMonth;
    if ((month != Month::December && month != Month::January) || dice().chance(0.5f)) return;
    Place& home = *hub().MM->home;
    Object& visitor = templates().create("creatures/isMonSanta", home.object());
    santaAtHome = visitor;
    const Vec2 footOfTheBed = home.spot("BedPos") - Vec2{0, 1};
    visitor.setWorldPosition(month == Month::December ? footOfTheBed : home.spot("GatePos"));
    visitor.show();
}

}  // namespace

// “Not enough energy.”
Refusal whyTooTired(float energy) { return saved().StatData.isEnergy < energy ? Refusal(T::S(37)) : std::nullopt; }

Refusal whyUnfit() {
    // Names one need at a time, the first that is low. Its number also picks the texts, so they
    // must stand in the order of the needs.
    const std::optional<int> need = NeedBars::firstLowNeed();
    if (!need) return {};
    return T::S(30 + *need) + "\n" + fill(T::S(33), {{"state", T::W(*need)}});  // “{state} must be at least 30.”
}

// A usual 25 with a relief of 5 costs 20. With a least of 10, a relief of 30 still costs 10.
int Effort::perHour() const { return std::max(least, usual - bonus(relief).whole()); }

std::string Effort::text() const {
    if (perHour() == usual) return format("{0} / {1}", usual, T::W(203));                                 // “h”
    // The remark compares the cost before it is held at the least, so it can appear while the
    // number shown stands still.
    return format("{0} / {1} <color=#FFAD32>(-{2})</color>{3}", perHour(), T::W(203), usual - perHour(),  // “h”
                                                                                                          // “MAX”
                  usual - bonus(relief).whole() < markedBelow ? " <color=#FF5D69>(" + T::W(1031) + ")</color>" : "");
}

Stepper::Range affordableHours(int energyPerHour, int atLeast) {
    // Both steps round down: 59.9 energy at 25 an hour is enough for 2 hours. The cost divides, so
    // it must not be 0.
    return {.most = static_cast<int>(saved().StatData.isEnergy) / energyPerHour,
            .outer = Stepper::all,
            .warns = Stepper::Warns::Stuck,
            .unit = " " + T::W(203),  // “h”
            .least = atLeast};
}

TimedWork* TimedWork::running() { return current.get(); }

void TimedWork::begin(BonusKind kind, Text& counter) {
    // From here on running() finds this work, and the stars of customers and classmates go to it.
    current = this;
    // The colons are needed: without them the name would mean the member.
    realMonth = ::realMonth();
    starBonus = kind;
    starCounter = counter;
    // The same component can be begun again, so nothing of the last time may stay.
    tries = {};
    drained = {};
    stars = 0;
    counter.set("0");
    sendSantaAway();
    hub()._cockroach->StopSetting();
    GameManager::GM_->StopCor();
    GameManager::GM_->UseFur = true;
    hub().Player_Bird->object().hide();
    HeadUp::work.show();
}

void TimedWork::earnStar() {
    // The bonus is read for each star, so a change during the work counts from the next one.
    stars += StarBuffCalculate(bonus(starBonus).sum);
    starCounter->set(wholeNumber(stars));
}

bool TimedWork::allNeedsEmpty() {
    const StatData& now = saved().StatData;
    // Energy is left out. The sum tells that all three are empty because drain never takes a need
    // below 0.
    return now.St_isHungry + now.St_isFun + now.St_isClean <= 0;
}

void TimedWork::drain(const Drain& drain) {
    for (int need = NeedBars::Hungry; need <= NeedBars::Energy; ++need) {
        float& left = NeedBars::value(need);
        // Compared before the subtraction, so a need flashes when it can't cover this hour in
        // full. Energy doesn't flash.
        if (left < drain[need] && need != NeedBars::Energy) hub().needs->flash(need);
        left = std::max(left - drain[need], 0.f);
        // The full cost is booked, even where less was left: 3 minus 5 leaves 0 and books 5.
        drained[need] += drain[need];
    }
    hub().needs->showAll();
}

std::string TimedWork::hoursText(int done, int planned) {
    return format("{0}{1}<size=8>/{2}{3}</size>", done, T::W(24), planned, T::W(24));  // “h”
}

Result TimedWork::finish(ResultKind kind) {
    // running() is empty from now on, so a star tapped later earns nothing here.
    current = nullptr;
    hub()._trsBG->object().hide();  // the player may be reading about the bonuses
    // As many good hours as bad ones is a success, and so is no hour at all.
    Result result{.kind = kind, .success = tries.good >= tries.bad, .tries = tries};
    // Fractions are cut off for display: 12.8 is shown as 12.
    for (int need = NeedBars::Hungry; need <= NeedBars::Energy; ++need)
        result.lines.push_back({NeedBars::icon(need), std::trunc(drained[need]), Result::loss});
    result.lines.push_back({Icon::Star, static_cast<double>(stars)});
    return result;
}

void TimedWork::keepStars() { keep(Reward::stars(stars)); }

bool TimedWork::showStars() {
    // Without stars nothing flies, and the caller learns that there is nothing to wait for.
    if (stars == 0) return false;
    hub().MoneyCont->GetStar2(stars);
    flyStars(*hub().Panel_Result->Trs_money, 5);
    return true;
}

Routine TimedWork::wayHome(Music tune, Event left) {
    MapManager& places = *hub().MM;
    places.showHome();
    places.DeleteTemplateCopies();
    hub().outfit->PlayerCostumeSetting();
    hub().Player_isMe->MyMode = isPlayerState::Home;
    hub().Player_Bird->object().show();
    HeadUp::home.show();
    hub().needs->EnergySetting();
    for (auto& guest : places.InviteNPC) guest->State_Idle();
    // Still behind the black screen, and skipped when there are no guests.
    if (!places.InviteNPC.empty()) co_await seconds(0.5);
    music(tune);
    co_await fromBlack();
    // If the guide takes over at this event, the cockroach, the cards and the winter visitor are
    // left out.
    if (guide().on(left)) co_return;
    GameManager::GM_->Statu_MovingSetting();
    hub()._cockroach->CocStartSetting();
    showCards();
    letWinterVisitorIn();
}
