/*
 * Takes down once, when constructed, where those of a kind stand or are heading, and then judges
 * cells against that list. Whoever moves later isn't noticed, so a new question needs a new
 * Company.
 */
#include "world/scenery/Company.h"

#include <algorithm>

#include "engine/world/Contacts.h"
#include "figures/PersonFigure.h"
#include "world/player/isPlayerState.h"

bool Company::isPerson(const Object& one) { return one.component<PersonFigure>(); }
bool Company::isAnybody(const Object& one) { return one.component<Walker>(); }
bool Company::isSomebodyElse(const Object& one) { return isAnybody(one) && !one.component<isPlayerState>(); }

Vec2 Company::placeOf(const Object& one) {
    const auto* walker = one.component<Walker>();
    const auto goal = walker ? walker->goal() : std::nullopt;
    // A goal wins over the present place, since a walker is about to leave that.
    return goal ? goal->middle() : one.worldPosition();
}

Company::Company(const Object* butFor, Kind kind) {
    for (const Collider* one : contacts().shown()) {
        const Object& who = one->object();
        if (&who == butFor || !kind(who)) continue;
        places.push_back(placeOf(who));
    }
}

Company::Trouble Company::troubleAt(Cell cell) const {
    constexpr float aside = 0.7f, apart = 1.5f;
    Trouble most = None;
    for (const Vec2 place : places) {
        const Vec2 away = place - cell.middle();
        if (std::abs(away.x) >= aside || std::abs(away.y) >= apart) continue;
        // The order of the enum is the ranking, so max keeps the worst. Somebody 1 above the cell
        // gives Before, 0.5 above OnTheirPlace, and 2 above nothing.
        most = std::max(most, std::abs(away.y) < aside ? OnTheirPlace : away.y > 0 ? Before : Behind);
    }
    return most;
}
