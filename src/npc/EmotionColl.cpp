/*
 * Turns a bubble into a tip that pays 100 at each tap, from offer until it is hidden.
 */
#include "npc/EmotionColl.h"

#include "engine/world/Collider.h"
#include "hub/floor/Flights.h"

void EmotionColl::created() { object().add<Collider>(); }

void EmotionColl::offer() {
    onTap = [this] { giveMoney(100, object()); };
}
