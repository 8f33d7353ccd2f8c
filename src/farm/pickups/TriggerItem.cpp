/*
 * Puts a find into a place and lets the player collect it by touch, with an optional lifetime
 * after which it fades and is removed. The collector decides through its return value whether the
 * object goes. FoodOnTable reuses this with a collector that hides the dish instead.
 */
#include "farm/pickups/TriggerItem.h"

#include "data/texts/Names.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"

TriggerItem& TriggerItem::lay(Object& place, Vec2 where, std::string_view picture, float size) {
    Object& find = templates().create("farm/find", place);
    find.setWorldPosition(where);
    find.find("picture")->get<Sprite>().show(picture);
    find.find("picture")->setScale(size);
    find.show();
    return find.get<TriggerItem>();
}

void TriggerItem::contactBegan(Collider& other) {
    // The order matters: a fading find or one without a collector is ruled out before collect
    // runs, because collect already hands out the goods.
    if (other.object().tag == "Player" && !isFading && collect && collect(object())) object().destroy();
}

void TriggerItem::fadeAfter(double lifetime) { fading = start(lieFor(lifetime)); }

Routine TriggerItem::lieFor(double lifetime) {
    constexpr Colour white;
    co_await seconds(lifetime);
    // Set before the fade begins, so the find can't be collected during its last second while it
    // is still partly visible.
    isFading = true;
    const Ref<Sprite> picture = object().find("picture")->get<Sprite>();
    co_await tween(object()).colour(white, white.withAlpha(0), 1, [picture](Colour tint) { picture->tint = tint; });
}

// Also when its time was cut short, because the player left.
void TriggerItem::tick() {
    // A find without a lifetime has no routine in fading and is left alone here.
    if (fading && !fading->running()) object().destroy();
}

void FoodOnTable::shown() {
    const int food = dice().oneOf({19, 24, 31, 38, 39, 65, 79});
    object().find("picture")->get<Sprite>().show("FoodSprite", food);
    collect = [food](Object& dish) {
        addFood(food);
        sfx(Sfx::Pop);
        fly(Flight::Food, food, dish);
        const std::string& name = foodName(food);
        bubble(Bubble::Outdoors, Icon::Yummy, fill(T::S(216), {{"food", name}}));  // “For your fridge: {food}!”
        dish.hide();
        // Returning false keeps the hidden object from being destroyed, so the next shown() can
        // draw another food and replace the collector.
        return false;  // the table is laid again
    };
}
