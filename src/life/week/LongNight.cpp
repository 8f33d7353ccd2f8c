/*
 * A screen with a random tip stands on the talk layer for three seconds and is then destroyed. In
 * a real September ten ghosts are created in that same screen at random places before the wait
 * begins.
 */
#include "life/week/LongNight.h"

#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "engine/base/OnExit.h"
#include "engine/base/Random.h"
#include "engine/scene/Object.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "hub/floor/Day.h"
#include "quests/sightings/EventGhost.h"

namespace {

// Numbers of texts for T::S. They have gaps, so a tip is drawn from this list and not from a
// range.
constexpr std::array TIPtextNum{247, 248, 249, 250, 251, 252, 253, 254, 255,
                                256, 423, 424, 425, 510, 533, 575, 576, 635};

void PlaceGhostRandomly(Object& ghost) {
    ghost.show();
    // The layout has to be done before the size of the ghost is read below.
    layOut();
    // Half of the free space on each axis, which keeps the whole ghost in view: a frame 800 wide
    // and a ghost 100 wide allow -350 to 350.
    const Vec2 room = (canvas().frame().size() - ghost.get<Box>().size()) / 2;
    ghost.setPosition({dice().real(-room.x, room.x), dice().real(-room.y, room.y)});
    ghost.get<EventGhost>().haunt();
}

void Ghost_SpawnObjectAtRandomPosition(Object& night) {
    constexpr int ghosts = 10;
    if (realMonth() != Month::September) return;
    for (int ghost = 0; ghost < ghosts; ++ghost) PlaceGhostRandomly(templates().create("quests/events/ghost", night));
}

}  // namespace

Routine longNight() {
    const Ref<Object> night = templates().create("life/long-night", layer("talk"));
    // Tied to the scope, so the screen also goes away when the routine is dropped before its time
    // is up.
    const OnExit dawn([night] { night->destroy(); });
    night->find("text_tip")->get<Text>().set(T::S(dice().oneOf(TIPtextNum)));
    night->show();
    Ghost_SpawnObjectAtRandomPosition(*night);
    co_await seconds(3);
}
