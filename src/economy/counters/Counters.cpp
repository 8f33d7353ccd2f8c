/*
 * Sets up the service window and the zones that open it. The number in a zone's words becomes the
 * CounterKind, so "shop 4" opens the corner shop with the sound of a door, and "counter 4" opens
 * it without.
 */
#include "economy/counters/Counters.h"

#include "economy/counters/SanginControll.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "ui/dialogs/BackButtonHandler.h"
#include "ui/dialogs/TrsBG.h"
#include "world/travel/MapManager.h"

namespace {

void counter(const ZoneWords& words) { openCounter(CounterKind{words.number()}); }

void shop(const ZoneWords& words) {
    counter(words);
    sfx(Sfx::Door);
}

}  // namespace

void prepareCounters(ControllCenter& hub) {
    hub._sangin = hub.manager<SanginControll>();
    hub._trsBG->panels.add(Popup::Shop, {"economy/counter", [&hub](Object& window) { hub._sangin->take(window); }});
    hub.backKey->states.add(BackKey::Counter, [&hub] { hub._sangin->Btn_Exit(); });
    hub.MM->zones.add("shop", {shop});
    hub.MM->zones.add("counter", {counter});  // the same without the sound of steps
}
