#include "creatures/arena/ArenaCreature.h"

#include "creatures/monsters/Hittable.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/world/Collider.h"
#include "figures/CreatureFigure.h"

void ArenaCreature::bind(Binder& b) {
    b("Figure", figure);
    b("AtkEffect", AtkEffect);
    auto& body = object().add<Collider>();
    body.shape = Collider::Shape::Circle;
    body.size = {0.9f, 0.9f};
    body.carried = true;
}

void ArenaCreature::ArenaCreFirstSetting(int uid, int atk) {
    attackPower = atk;
    figure->wear(uid);
}

// Level with the saucer it waits for it to swing by.
void ArenaCreature::tick() {
    constexpr float moveSpeed = 1, lastRow = -18;
    if (!target && !bouncing.running()) lockOn();
    figure->walks = !target && !bouncing.running() && object().position().y > lastRow;
    if (figure->walks)
        object().setPosition(object().position() - Vec2{0, moveSpeed * static_cast<float>(scene().clock.delta())});
}

void ArenaCreature::contactBegan(Collider& other) {
    if (auto* one = other.object().component<Hittable>()) touched.emplace_back(*one);
}

void ArenaCreature::contactEnded(Collider& other) {
    const auto* one = other.object().component<Hittable>();
    std::erase(touched, one);
    if (target == one) target = nullptr;
}

void ArenaCreature::lockOn() {
    if (touched.empty()) return;
    target = touched.front();
    bouncing = start(Knockback(object(), object().worldPosition() - target->object().worldPosition(), {3, 0.2}));
    attacking.stop();
    attacking = start(AttackLoop());
}

Routine ArenaCreature::AttackLoop() {
    constexpr double attackInterval = 1;
    while (target) {
        figure->leap();
        if (!AtkEffect->shown()) start(PlayAttackEffectOnce());
        target->TakeDamage(attackPower, {0, -1});
        co_await seconds(attackInterval);
    }
}

Routine ArenaCreature::PlayAttackEffectOnce() {
    AtkEffect->show();
    co_await seconds(0.5);
    AtkEffect->hide();
}
