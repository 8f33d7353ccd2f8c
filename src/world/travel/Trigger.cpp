/*
 * Runs an action when the player steps on a zone. The text of the action is split once, its first
 * word is looked up in MapManager::zones and the rest is kept as arguments, so actions must be
 * registered before the zones that name them are configured. On contact, act checks that the zone
 * belongs to the current place and that its condition holds, and then calls the action. Swimming
 * goes round all this and serves pets and creatures as well.
 */
#include "world/travel/Trigger.h"

#include <fmt/format.h>

#include <map>

#include "creatures/CretureMotion.h"
#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Log.h"
#include "engine/base/Split.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "world/places/Road30004.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerPet.h"
#include "world/player/isPlayerState.h"
#include "world/travel/Place.h"

namespace {

// Asking is not without effect: when an exam waits, the player is told so. Ask only when somebody
// really tries to leave.
bool noExamWaits() {
    const bool waits = hub().UI_Bot_iconExam->shown();
    if (waits) refuse(T::S(257));  // “It's exam week! Exams first.”
    return !waits;
}

// Some ways open after the first day, nobody leaves for town before an exam, and mushrooms and litter are there until
// somebody takes them.
const std::map<std::string, bool (*)()> conditions{
    {"started", [] { return saved().Tutodata.StartDone; }},
    {"studied", noExamWaits},
    {"mushrooms", [] { return hub().MM->_road30004->wildlife->find("Mushroom") != nullptr; }},
    {"littered", [] { return hub().MM->NowPlace_->object().find("Litter") != nullptr; }},
};

bool isHere(const Object& zone) {
    // Climbs to the nearest Place above the zone. A zone with none above it is never here.
    const Object* place = &zone;
    while (place && !place->component<Place>()) place = place->parent();
    return place && hub().MM->NowPlace_ == place->component<Place>();
}

// Water is for everybody.
void swim(Object& who, bool on) {
    if (who.tag == "Player") {
        who.get<isPlayerState>().PoolSetting(on);
        sfx(Sfx::Door);
    }
    if (who.tag == "Pet") who.get<isPlayerPet>().PoolSetting(on);
    if (who.tag == "Creature") who.get<CretureMotion>().PoolSetting(on);
}

}  // namespace

void Trigger::configure(const Element& element) {
    setAction(element.text("does"));
    if (!element.has("when")) return;
    const auto known = conditions.find(element.text("when"));
    if (known != conditions.end()) holds = known->second;
    else logError(fmt::format("{}: nobody knows when it is {}", object().path(), element.text("when")));
}

void Trigger::setAction(const std::string& action) {
    const auto parts = split(action);
    if (!parts.empty()) {
        // From "go 20000", does becomes "go" and the one word left is "20000".
        does = parts.front();
        words.all.assign(parts.begin() + 1, parts.end());
    }
    // The contacts handle swimming themselves, so it needs no entry among the zones.
    if (does == "swim") return;
    const ZoneAction* known = hub().MM->zones.find(does);
    if (!known) return logError(fmt::format("{}: nobody knows how to {}", object().path(), action));
    // The layer is more than a mark: act remembers door zones for meeting again, and WayIn lets
    // them take over taps nearby.
    if (!known->inPassing) object().layer = Layer::Door;
}

void Trigger::act() {
    if (!isHere(object()) || (holds && !holds())) return;
    hub().MM->zones.at(does).act(words);
    if (object().layer != Layer::Door) return;
    // Held by a Ref, since the zone may be gone by the time it is met again.
    GameManager::GM_->meetAgain = [zone = Ref<Trigger>(*this)] {
        if (zone) zone->act();
    };
}

void Trigger::contactBegan(Collider& other) {
    if (does == "swim") return swim(other.object(), true);
    if (other.object().tag == "Player") act();
}

void Trigger::contactEnded(Collider& other) {
    if (does == "swim") swim(other.object(), false);
}
