#include "creatures/critters/UFOEvent.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "hub/floor/Day.h"

void UFOEvent::bind(Binder& b) {
    b("_img", _img);
    startPos = object().position();
    auto& saucer = object().add<Collider>();  // it hovers above its place
    saucer.size = {2.8f, 2};
    saucer.offset = {0, 0.9f};
    object().add<Tappable>().onTap = [this] {
        if (patrolling.running()) start(vanish());
    };
}

void UFOEvent::shown() {
    stopTweens(object());
    object().setPosition(startPos);
    _img->tint.a = 255;
    patrolling = start(patrol());
}

Routine UFOEvent::patrol() {
    constexpr float moveSpeed = 5, moveDistance = 20;
    for (bool left = true;; left = !left) {
        co_await seconds(5);
        object().setScale({left ? -1.f : 1.f, 1});
        co_await tween(object()).x(startPos.x - (left ? moveDistance : 0), moveDistance / moveSpeed);
    }
}

Routine UFOEvent::vanish() {
    patrolling.stop();
    stopTweens(object());
    const bool counts = realMonth() == Month::August;
    if (counts) ++change(saved().Questdata).Event_CreatrueEx;
    co_await tween(object()).opacity(0, 1);
    if (counts) shown();
    else object().destroy();
}
