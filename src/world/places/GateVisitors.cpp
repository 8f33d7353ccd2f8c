/*
 * Brings callers to the garden gate and keeps each visit in two places: the save, with
 * GateVisitor, GateLook and GatePotions, and the figure in the map. arrive writes the save and
 * starts the walk in from the street, while comeBack restores the figure from the save. leave and
 * sendAway both end a visit through finish, which clears the save. The walking routines wait until
 * the visitor can be noticed, and test their Ref again after waiting because the figure may have
 * been destroyed meanwhile.
 */
#include "world/places/GateVisitors.h"

#include "creatures/monsters/Monster.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "economy/counters/PotionStock.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "hub/hud/Popups.h"
#include "npc/EmtyNPC.h"
#include "npc/TownLooks.h"
#include "quests/GuideBubbles.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/ScreenFade.h"
#include "world/scenery/HouseShell.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr int purse = 131, mask = 143, burst = 75;  // icons
constexpr Vec2 overTheGate{1.4f, 1.4f};             // they are met from the next cell

struct Caller {
    int look, icon;
    std::string greeting;
};

Caller anySeller() {
    return dice().oneOf({Caller{Shopkeeper::FishBuyer, purse,
                                format(T::S2(74),     // “Buying {0}! Best prices!”
                                       T::W(1227))},  // “fish”
                         Caller{Shopkeeper::ProduceBuyer, purse,
                                format(T::S2(74),                                  // “Buying {0}! Best prices!”
                                       T::W(1228))},                               // “produce”
                         Caller{Shopkeeper::LivestockDealer, purse, T::S2(77)}});  // “Moo! I mean, hello! Any room...”
}

Caller callerOf(Visitor visitor) {
    switch (visitor) {
        case Visitor::Merchant:
            return {Shopkeeper::Merchant, purse, T::S(488)};  // “Potions! Fresh potions!”
        case Visitor::Ghost:
            return {Shopkeeper::Ghost, Icon::Wave, T::S(489)};  // “So... hungryyy...”
        case Visitor::Snowman:
            return {Shopkeeper::Snowman, Icon::Winter, "(...........)"};
        case Visitor::Stranger:
            return {Shopkeeper::Stranger, mask, "#$안qW8@dn^%d녕*Dgr!djwh&2!"};
        case Visitor::Zombie:
            return {Shopkeeper::Zombie, burst, T::S(171)};  // “Uuurgh... booo...”
        case Visitor::Santa:
            return {Shopkeeper::Santa, Icon::Winter, T::S2(104)};  // “Merry Christmas!”
        default:
            return anySeller();
    }
}

// Inside the gate, and up to where one sees them from the rooms without having them on the doorstep
Cell waitingPlace() {
    constexpr float away = 1.2f;
    const Place& home = *hub().MM->home;
    const auto rooms = HouseShell::shelters();
    Cell place = home.cell("GatePos");
    // Follows the path from the gate towards the rooms and keeps the last cell before one whose
    // middle lies in a room widened by 1.2 on each side, so a room 4 wide counts as 6.4. If there
    // is no path, or its first step is already too near, the visitor waits at GatePos.
    for (const Cell step : findPath(place, home.cell("Start_Room"), townspersonWays)) {
        if (std::ranges::any_of(rooms, [step](Rect room) {
                return Rect{room.middle, room.size + Vec2{away, away} * 2}.contains(step.middle());
            }))
            break;
        place = step;
    }
    return place;
}
Cell street() { return hub().MM->home->cell("BuildingGatePos"); }

// Nobody greets an empty house, and a greeting would clear away what has just been said. In a home where somebody
// always speaks, nobody waits for ever.
Until isHeard(Ref<Component> visitor) {
    constexpr double patience = 8;
    // The limit of 8 runs from the call, not from the moment the visitor comes into view. Once it
    // is over, other speech no longer holds the visitor back, but being hidden or behind the black
    // panel still does.
    return until([visitor, end = scene().clock.game() + patience] {
        // A destroyed visitor ends the wait as well, so callers have to test their Ref before they
        // use it.
        if (!visitor) return true;
        const bool isSeen = visitor->object().shown() && !hub().Panel_Black->keepsTapsOff();
        return isSeen && (!hub().popups->speaks(Bubble::AtHome) || scene().clock.game() >= end);
    });
}

// Whoever is talked down says it once more.
Routine greet(Ref<Component> visitor, int icon, std::string greeting) {
    constexpr int patience = 3;
    constexpr double toRead = 2.5;
    for (int times = 0; times < patience; ++times) {
        co_await isHeard(visitor);
        if (!visitor) co_return;
        bubble(Bubble::AtHome, icon, greeting);
        const double end = scene().clock.game() + toRead;
        // The greeting counts as read once it has stood for 2.5. If another bubble replaces it
        // after 1, say, the loop waits for quiet and says it again, three times at most.
        co_await until([=] { return scene().clock.game() >= end || !hub().popups->says(Bubble::AtHome, greeting); });
        if (scene().clock.game() >= end) co_return;
    }
}

// The bird is beside itself for as long as the zombie is there.
class ZombieWarning : public Component {
   public:
    void created() override {
        guides = hub().guides;
        // Warnings are raised by Advice but hidden by Topic, so a warning added here needs its
        // topic in destroyed.
        for (const Advice warning : {Advice::TickleTheZombie, Advice::ZombieComes}) guides->QuestSetting(warning);
    }
    void destroyed() override {
        if (!guides) return;
        for (const Topic warning : {Topic::Blaster, Topic::Zombie}) guides->hide(warning);
    }

   private:
    // Kept as a Ref and tested in destroyed, because the bubbles may be gone before the zombie is.
    Ref<GuideBubbles> guides;
};

}  // namespace

void GateVisitors::arrive(Visitor visitor) {
    // This has to come before the save is written: finish would otherwise reset the new visit to
    // -1. It also removes an earlier figure of the same kind.
    sendAway(visitor);
    auto [look, icon, greeting] = callerOf(visitor);
    auto& player = change(saved().Characterdata);
    player.GateVisitor = static_cast<int>(visitor);
    // The look is saved because a seller is drawn by chance; enter reads it from the save, so the
    // same seller stands there again after comeBack. It therefore has to be set before enter is
    // called.
    player.GateLook = look;
    Object& made = enter(visitor);
    made.setWorldPosition(street().middle());
    if (visitor == Visitor::Zombie) start(shuffleIn(made.get<Monster>(), icon, std::move(greeting)));
    else start(walkIn(made.get<EmtyNPC>(), icon, std::move(greeting)));
}

void GateVisitors::comeBack() {
    const int visitor = saved().Characterdata.GateVisitor;
    // A negative number, as finish leaves it, means that nobody is visiting. Otherwise the figure
    // is put straight at its waiting place, without the walk or the greeting.
    if (visitor < 0) return;
    const Ref<Object> there = figure(Visitor{visitor});
    (there ? *there : enter(Visitor{visitor})).setWorldPosition(waitingPlace().middle());
}

Object& GateVisitors::enter(Visitor visitor) {
    constexpr int leavesWarmHeart = 2;
    const bool monster = visitor == Visitor::Zombie;
    Object& made = templates().create(monster ? "creatures/isMonZombi" : "figures/EmtyNPC", hub().MM->home->object());
    figures[visitor] = made;
    made.name = "Visitor";
    made.show();
    // The zombie is made from a template with a Monster and no look to set, so it returns before
    // the EmtyNPC is asked for.
    if (monster) {
        made.get<Monster>()._otherUse = leavesWarmHeart;
        made.add<ZombieWarning>();
        return made;
    }
    if (visitor == Visitor::Merchant) made.add<PotionStock>();
    auto& person = made.get<EmtyNPC>();
    person.CharacterSetting_nomal(saved().Characterdata.GateLook);
    person.myCollider->size = overTheGate;
    return made;
}

Routine GateVisitors::walkIn(Ref<EmtyNPC> person, int icon, std::string greeting) {
    person->waveWhenTapped();
    co_await isHeard(person.get());
    if (person) co_await person->MovePath(waitingPlace());
    co_await isHeard(person.get());
    if (!person) co_return;
    // Contact is switched on only after the walk, when the visitor stands at the gate; leave
    // switches it off again before the walk back.
    person->setContact(true);
    hub()._audio->BotUISetting(Sfx::Gate);
    co_await greet(person.get(), icon, std::move(greeting));
}

Routine GateVisitors::shuffleIn(Ref<Monster> zombie, int icon, std::string greeting) {
    co_await isHeard(zombie.get());
    if (zombie) co_await zombie->MovePath2(waitingPlace());
    if (zombie) co_await greet(zombie.get(), icon, std::move(greeting));
}

void GateVisitors::leave(Visitor visitor) {
    finish(visitor);
    const Ref<Object> leaving = figure(visitor);
    if (!leaving) return;
    // Only for visitors with an EmtyNPC; the zombie has a Monster instead and goes by sendAway.
    auto& person = leaving->get<EmtyNPC>();
    person.setContact(false);
    start(person.MovePath2(street()));
}

void GateVisitors::finish(Visitor visitor) {
    // Only the visitor named in the save is cleared: finishing the ghost while the merchant is
    // stored leaves the merchant and the potions as they are.
    if (saved().Characterdata.GateVisitor != static_cast<int>(visitor)) return;
    auto& player = change(saved().Characterdata);
    player.GateVisitor = -1;
    player.GatePotions.clear();
}

void GateVisitors::sendAway(Visitor visitor) {
    finish(visitor);
    if (const Ref<Object> there = figure(visitor)) there->destroy();
}

void GateVisitors::sendAllAway() {
    // sendAway destroys figures but leaves their entries in the map, which this loop relies on
    // while it iterates.
    for (const auto& [visitor, there] : figures)
        if (visitor != Visitor::Santa) sendAway(visitor);
}

Ref<Object> GateVisitors::figure(Visitor visitor) const {
    // An entry outlives its figure, so the Ref can be null even when the visitor is found; callers
    // have to test it either way.
    return figures.contains(visitor) ? figures.at(visitor) : nullptr;
}
