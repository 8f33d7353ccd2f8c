/*
 * Drives a monster with health that wanders until it is beaten. TakeDamage in Hittable leads to
 * hurt, which pushes the monster back, lowers its health and then either redraws the bar or ends
 * it with a puff and a drop. Meanwhile AutoMoveLoop draws random cells and walks to those that a
 * path reaches.
 */
#include "creatures/monsters/Monster.h"

#include "creatures/monsters/Drops.h"
#include "engine/base/Random.h"
#include "engine/drawing/Camera.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "figures/CreatureFigure.h"
#include "figures/ways/Walker.h"

void Monster::configure(const Element& element) {
    Hittable::configure(element);
    UID = static_cast<int>(element.number("UID"));
    _otherUse = static_cast<int>(element.number("otherUse"));
    maxHealth = static_cast<int>(element.number("health", 100));
}

void Monster::bind(Binder& b) {
    Hittable::bind(b);
    b("Figure", figure);
    b("healthBar", healthBar);
    walker = object().add<Walker>();
    walker->onStep = [this](Vec2 way) { figure->turnTo(way); };
    walker->speed = 1.2f;
}

// Mushlings come in any of their colours.
void Monster::created() {
    // Must come before wear, so that the picture and the later drop go by the same UID.
    if (UID == MonsterKind::FirstMushling) UID = dice().between(UID, MonsterKind::LastMushling + 1);
    figure->wear(UID);
    setHealth(maxHealth);
}

// Sets the maximum too, so the bar starts full; full must not be 0, as the bar divides by it.
void Monster::setHealth(int full) {
    currentHealth = maxHealth = full;
    UpdateHealthBar();
}

void Monster::UpdateHealthBar() {
    healthBar->setScale({static_cast<float>(currentHealth) / static_cast<float>(maxHealth), 1});
}

// With health 8 and hits of 3, the bar shows 5/8, then 2/8, and the third hit ends it at -1.
void Monster::hurt(int amount, Vec2 hitDirection) {
    recoil(hitDirection);
    currentHealth -= amount;
    if (currentHealth > 0) return UpdateHealthBar();
    puffAt(object());
    // Comes before destroy, since leaveDrop still reads the monster and its object.
    Die();
    object().destroy();
}

void Monster::recoil(Vec2 hitDirection) {
    camera().shake(0.05, 0.05f);
    pushBack(hitDirection, 3);
}

void Monster::pushBack(Vec2 direction, float speed) {
    // One push at a time: a hit during a push costs health but does not restart the slide.
    if (!coKnock.running()) coKnock = start(Knockback(object(), direction, {speed, 0.1}));
}

void Monster::Die() { leaveDrop(*this); }

RoutineOf<bool> Monster::walkTo(Cell target) {
    const Path path = findPath(walker->cell(), target, animalWays);
    if (path.empty()) co_return false;
    figure->walks = true;
    co_await walker->walk(path);
    figure->walks = false;
    co_return true;
}

Routine Monster::MovePath2(Cell target) {
    if (!co_await walkTo(target)) object().setWorldPosition(target.middle());
}

void Monster::StartMoveLoopSafe() {
    if (!coMoveLoop.running()) coMoveLoop = start(AutoMoveLoop());
}

// Most cells of its choice lie among the trees: it thinks again.
Routine Monster::AutoMoveLoop() {
    constexpr int reach = 20;
    constexpr double rest = 10, pause = 0.1;
    while (true) {
        co_await seconds(pause);
        // A cell without a path costs only the short pause; after a finished walk the monster
        // rests 10 seconds.
        if (co_await walkTo({dice().between(-reach, reach), dice().between(-reach, reach)})) co_await seconds(rest);
    }
}
