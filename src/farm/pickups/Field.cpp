/*
 * Checks its bed's saved countdown on each tick, hands over a random mushroom when it runs out,
 * and shows the remaining time on a sign. It doesn't lower the time itself, only sets it back to
 * 600 seconds.
 */
#include "farm/pickups/Field.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "world/scenery/Sign.h"

void Field::configure(const Element& element) { Mynum = static_cast<int>(element.number("number")); }

void Field::bind(Binder& b) { b("timerText", timerText); }

void Field::tick() {
    const int& left = saved().PlayTimedata.FieldTime.at(Mynum);
    if (left < 1) AutoHarvest();
    // Rewrites the sign only when the number has changed; 125 seconds read as "2:05". The initial
    // -1 in shownTime makes the first tick write it.
    if (std::exchange(shownTime, left) != left) timerText->say(format("{0}:{1:D2}", left / 60, left % 60));
}

void Field::AutoHarvest() {
    constexpr int growingTime = 600;
    const int mushroom = dice().oneOf(Mushroom_num);
    addItem(mushroom);
    change(saved().PlayTimedata).FieldTime.at(Mynum) = growingTime;
    sfx(Sfx::Coins);
    fly(Flight::Item, mushroom, object());
}
