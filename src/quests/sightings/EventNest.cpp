/*
 * Puts a nest into a room and lets the player collect from it while it is filled. ClickSetting
 * switches picture and tappability together, and collecting switches both back, so each filling
 * pays once.
 */
#include "quests/sightings/EventNest.h"

#include "data/save/DataManager.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"

Ref<EventNest> EventNest::build(Object& room, Vec2 position) {
    Object& nest = templates().create("quests/events/nest", room);
    nest.setWorldPosition(position);
    nest.show();
    return nest.get<EventNest>();
}

void EventNest::bind(Binder& b) {
    b("_img", _img);
    object().add<Collider>().size = {1.6f, 1.6f};
    object().add<Tappable>().onTap = [this] { collect(); };
}

// shown() empties the nest, so a filling has to come after the nest is shown or it is lost.
void EventNest::ClickSetting(bool filled) {
    constexpr int emptyNest = 9, fullNest = 10;
    canClick = filled;
    _img->show("ItemSprite2", filled ? fullNest : emptyNest);
}

void EventNest::collect() {
    constexpr int speckledEgg = 36;
    if (!canClick) return;
    ++change(saved().Questdata).Event_CreatrueEx_11;
    ClickSetting(false);
    sfx(Sfx::Click);
    fly(Flight::Found, speckledEgg, object(), *hub().PosStar);
}
