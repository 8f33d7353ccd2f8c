/*
 * Gives a figure a trigger collider and turns each accepted hit into a thump, a short red blink
 * and a call of the subclass's hurt. The free functions beside it push a figure along one axis and
 * show a puff of cloud.
 */
#include "creatures/monsters/Hittable.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/world/Contacts.h"
#include "engine/world/Sprite.h"
#include "figures/ways/PathFinder.h"
#include "hub/ControllCenter.h"
#include "ui/effects/AudioControll.h"

void Hittable::configure(const Element& element) {
    object().tag = "Monster";
    body = object().add<Collider>();
    body->size = {element.number("w", 1.2f), element.number("h", 1.3f)};
    body->offset = {0, element.number("middle", 0.5f)};
    body->trigger = body->carried = true;
}

void Hittable::bind(Binder& b) { b("picture", picture); }

// Clears the red that a blink may still have on when the figure is hidden.
void Hittable::hidden() { tint({}); }

void Hittable::setHittable(bool on) { body->touchable = on; }

void Hittable::TakeDamage(int amount, Vec2 hitDirection) {
    if (amount <= 0 || !body->touchable) return;
    hub()._audio->BotUISetting(Sfx::Thump);
    // A hit during a blink starts no second one, but it still hurts.
    if (!coBlink.running()) coBlink = start(BlinkRoutine());
    // Stays last, because hurt may destroy the object, as Monster's does.
    hurt(amount, hitDirection);
}

Routine Hittable::BlinkRoutine() {
    tint({255, 110, 100});
    co_await seconds(0.1);
    tint({});
}

void Hittable::tint(Colour colour) { picture->tint = colour.withAlpha(picture->tint.a); }

Vec2 ClampToCardinal(Vec2 direction) {
    const auto sign = [](float part) { return part < 0 ? -1.f : 1.f; };
    // A tie goes to y and zero counts as positive: both (1, 1) and (0, 0) give (0, 1).
    return std::abs(direction.x) > std::abs(direction.y) ? Vec2{sign(direction.x), 0} : Vec2{0, sign(direction.y)};
}

Routine Knockback(Ref<Object> figure, Vec2 direction, Push push) {
    constexpr float clearance = 0.01f;
    const Vec2 way = ClampToCardinal(direction);
    // Half a tick less keeps rounding in the clock from adding a step.
    for (const double end = scene().clock.game() + push.length - Clock::tick / 2; scene().clock.game() < end;) {
        const float step = push.speed * static_cast<float>(scene().clock.delta());
        if (contacts().anyAhead(figure->worldPosition(), way * (step + clearance), Layer::Wall)) break;
        figure->setWorldPosition(figure->worldPosition() + way * step);
        co_await nextTick();
    }
    const Vec2 cell = Cell::at(figure->worldPosition()).middle();
    // The tween works in the parent's coordinates, so the cell's middle is converted from the
    // world's.
    co_await tween(*figure).position(figure->parent()->toWorld().undo(cell), push.length);
}

void puffAt(Object& figure) {
    Object& cloud = templates().create("creatures/puff", *figure.parent());
    cloud.setPosition(cloud.position() + figure.position());
    cloud.show();
    tween(cloud).scale(1.7f, 0.4, Ease::outCubic).opacity(0, 0.4, Ease::inQuad).whenOver([cloud = Ref(cloud)] {
        if (cloud) cloud->destroy();
    });
}
