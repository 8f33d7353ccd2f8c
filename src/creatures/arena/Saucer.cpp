#include "creatures/arena/Saucer.h"

#include <numbers>

#include "creatures/arena/Acade_10001.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "hub/ControllCenter.h"
#include "ui/effects/AudioControll.h"

namespace {

constexpr Vec2 landing{2.5f, -18};

// Angles count in half turns, against the clock.
struct Spiral {
    float fromRadius, toRadius, fromAngle, toAngle;
    double seconds;
};

Tween spiral(Object& saucer, Vec2 middle, Spiral way) {
    const auto place = [saucer = Ref(saucer), middle, way](float t) {
        const float angle = std::lerp(way.fromAngle, way.toAngle, t) * std::numbers::pi_v<float>;
        saucer->setPosition(middle +
                            Vec2{std::cos(angle), std::sin(angle)} * std::lerp(way.fromRadius, way.toRadius, t));
    };
    place(0);
    return tween(saucer).number(0, 1, way.seconds, place);
}

}  // namespace

void Saucer::bind(Binder& b) {
    Hittable::bind(b);
    b("ObjSmoke", ObjSmoke);
    Binder(*this, *object().parent())("Hatches", hatches);
}

void Saucer::hurt(int amount, Vec2) { arena().match.DAMAGE += amount; }

void Saucer::tick() {
    for (int i = 0; i < std::ssize(ObjSmoke); ++i) ObjSmoke[i]->setShown(i < arena().match.smokeClouds());
}

Routine Saucer::MoveUFO_Arc() {
    object().show();
    setHittable(true);
    tween(object()).opacity(1, 0);
    sfx(Sfx::Saucer);
    co_await spiral(object(), landing, {30, 0.1f, 0.5f, -3.5f, 4});
    hatches->show();
    tween(*hatches).opacity(0, 0).then().opacity(1, 2);
    hovering = start(MoveUFO_Oscillate());
}

Routine Saucer::MoveUFO_Oscillate() {
    constexpr float bias = -0.5f, reach = 1.5f, pace = 1.5f;
    for (float time = 0;; time += static_cast<float>(scene().clock.delta())) {
        object().setPosition(landing + Vec2{bias + reach * std::sin(pace * time), 0});
        co_await nextTick();
    }
}

Routine Saucer::MoveUFO_SpiralExit() {
    hovering.stop();
    setHittable(false);
    hatches->hide();
    hub()._audio->BotUISetting2(Sfx::Saucer);
    tween(object()).wait(2.5).then().opacity(0, 1);
    co_await spiral(object(), object().position(), {0.1f, 5, 0, 5, 3.5});
    object().hide();
    hub()._audio->BotUISetting2(Sfx::Silence);
}
