/*
 * Turns a tap on something drawn into a walk to the zone that belongs to it, or into a meeting
 * with a person. A tap is passed on to the object named by partOf, or else to the spot that door
 * points at, or else to the zone that ownZone finds. leadInto then tries in turn to meet somebody,
 * to walk in, and to go out of an open room first; failing that it says that the way is closed.
 * The walk only brings the player there: what happens in the zone is up to its Trigger.
 */
#include "world/travel/WayIn.h"

#include <algorithm>
#include <sstream>

#include "data/texts/T.h"
#include "engine/scene/Templates.h"
#include "engine/world/Contacts.h"
#include "engine/world/SpriteArea.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "npc/EmtyNPC.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"
#include "world/travel/Trigger.h"
#include "world/travel/Zones.h"

namespace {

// The distance between the edges of two boxes, 0 where they touch or overlap. With middles 5 apart
// in x, none in y, and half widths 1 and 2, it is 2.
float gap(const Area& a, const Area& b) {
    const float x = std::abs(a.middle.x - b.middle.x) - a.half.x - b.half.x,
                y = std::abs(a.middle.y - b.middle.y) - a.half.y - b.half.y;
    return std::hypot(std::max(x, 0.f), std::max(y, 0.f));
}

bool isZone(const Collider& ground) { return ground.trigger && ground.touchable; }

// By the shortest way, if there is one
bool walkInto(const Collider& zone) {
    const Area ground = zone.area();
    const Object& player = hub().Player_isMe->object();
    Area feet = player.get<Collider>().area();
    const Cell here = Cell::at(player.worldPosition());
    // Whoever stands in the zone already begins no new contact, so the trigger is called by hand,
    // after a walk to the player's own cell.
    if (feet.overlaps(ground)) {
        const Ref<Trigger> again = zone.object().component<Trigger>();
        if (again) GameManager::GM_->walkTo(here, [again] { again->act(); });
        return true;
    }
    const WaysFrom ways(here, playerWays);
    std::optional<Cell> nearest;
    std::size_t shortest = SIZE_MAX;
    // The zone widened by the radius of the feet on each side: no cell outside this can bring them
    // into contact. The overlap test in the loop decides about the cells within.
    const Vec2 reach = ground.half + Vec2{feet.radius, feet.radius};
    const Cell low = Cell::at(ground.middle - reach), high = Cell::at(ground.middle + reach);
    for (int y = low.y; y <= high.y; ++y)
        for (int x = low.x; x <= high.x; ++x) {
            feet.middle = Cell{x, y}.middle();
            const std::size_t length = feet.overlaps(ground) ? ways.lengthTo({x, y}) : 0;
            // A length of 0 counts as no way. Of equally long ways the first one found stays.
            if (length == 0 || length >= shortest) continue;
            nearest = {x, y};
            shortest = length;
        }
    // Needs no word on arrival, because the feet then touch the zone and contactBegan does the
    // rest.
    if (nearest) GameManager::GM_->walkTo(*nearest);
    return nearest.has_value();
}

// An open room may lie over the door next to it. It closes behind whoever walks to the street before that door.
void goOutTo(const Collider& zone) {
    constexpr int deepestRoom = 5;
    const WaysFrom ways(Cell::at(hub().Player_isMe->object().worldPosition()), playerWays);
    const Cell door = Cell::at(zone.area().middle);
    // Tries the cells straight below the door, nearest first: for a door at (3, 10) these are (3,
    // 9) down to (3, 5).
    for (int down = 1; down <= deepestRoom; ++down) {
        const Cell street{door.x, door.y - down};
        if (!ways.lengthTo(street)) continue;
        // The second half of the way is searched only on arrival, when the walls are those of the
        // street. The zone may be gone by then, hence the Ref.
        return GameManager::GM_->walkTo(street, [next = Ref<Object>(zone.object())] {
            if (next) walkInto(next->get<Collider>());
        });
    }
}

void closed() {
    if (GameManager::GM_->isFree()) refuse(T::S2(1061));  // “Closed for now.”
}

bool isMetAt(const Collider& spot) {
    const auto* person = spot.touchable ? spot.object().component<EmtyNPC>() : nullptr;
    return person && !person->CollStop;
}
// Before a counter one meets whoever serves there.
bool takesOver(const Collider& ground) {
    // Somebody whose collider has no offset is met only by a tap on themselves, and does not draw
    // taps from things nearby.
    return (ground.offset != Vec2{} && isMetAt(ground)) ||
           (ground.object().layer == Layer::Door && ground.object().component<Trigger>());
}

void leadInto(const Collider& zone) {
    if (isMetAt(zone)) return zone.object().get<Tappable>().onTap();
    if (walkInto(zone)) return;
    if (isInRoom()) goOutTo(zone);
    else closed();
}

}  // namespace

void WayIn::lead(Vec2 place) {
    // The spot counts as a circle of radius 0.1. People and zones go before bare ground, and the
    // first that overlaps wins.
    for (const Collider* one : contacts().shown())
        if ((isMetAt(*one) || (isZone(*one) && one->object().component<Trigger>())) &&
            one->area().overlaps({place, {}, 0.1f}))
            return leadInto(*one);
    const Cell there = Cell::at(place);
    if (findPath(Cell::at(hub().Player_isMe->object().worldPosition()), there, playerWays).empty()) return closed();
    GameManager::GM_->walkTo(there);
}

void WayIn::configure(const Element& element) {
    // A sprite gets its tap area from the part of the picture that is seen. Anything else must
    // bring a Collider of its own, since created() asks for one.
    if (const auto* sprite = object().component<Sprite>()) {
        const Rect seen = areaOf(*sprite, *pictures().at(sprite->shownAddress()));
        auto& area = object().add<Collider>();
        area.offset = seen.middle;
        area.size = seen.size;
    }
    partOf = element.text("part-of");
    if (element.has("door")) {
        Vec2 fromHere;
        // Relative to the object: "0 -3" leads to the spot three below it.
        std::istringstream(element.text("door")) >> fromHere.x >> fromHere.y;
        door = fromHere;
    }
}

void WayIn::created() {
    // The area is there for tapping only. Untouchable, it is no zone to isZone and no person to
    // isMetAt.
    object().get<Collider>().touchable = false;
    object().add<Tappable>().onTap = [this] { tapped(); };
}

void WayIn::tapped() const {
    // The name must belong to something under the same parent that has a Tappable.
    if (!partOf.empty()) return object().parent()->find(partOf)->get<Tappable>().onTap();
    if (door) return lead(object().worldPosition() + *door);
    if (const Collider* zone = ownZone()) leadInto(*zone);
}

const Collider* WayIn::ownZone() const {
    const auto* around = object().parent()->component<Collider>();
    if (around && isZone(*around)) return around;

    constexpr float farthest = 2;
    Area own = object().get<Collider>().area();
    // A line without height, as wide as the picture: a tall thing is measured from where it
    // stands, not from its top.
    if (object().component<Sprite>()) own = {object().worldPosition(), {own.half.x, 0}};  // its feet
    // The comparison is strict, so a zone exactly 2 away is too far. If none is nearer, the tap
    // does nothing.
    std::pair<float, const Collider*> nearest{farthest, nullptr};
    for (const Collider* one : contacts().shown())
        if (takesOver(*one))
            if (const float away = gap(one->area(), own); away < nearest.first) nearest = {away, one};
    return nearest.second;
}
