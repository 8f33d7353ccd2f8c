/*
 * Fires the player's shots and flies each of them. AutoShoot calls shoot at a fixed interval;
 * shoot makes an object from the template and gives it place and direction, and from then on tick
 * moves it until it touches something Hittable or its time is up. The table aims serves both
 * sides: shoot takes direction and muzzle from it, and placeToHit goes back along the same
 * directions to find where to stand.
 */
#include "world/player/Bullet.h"

#include "creatures/monsters/Hittable.h"
#include "data/save/DataManager.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/Standpoint.h"

namespace {

constexpr float speed = 10;
constexpr double lifeTime = 2, fireInterval = 0.5;

struct Aim {
    Vec2 way, muzzle;
};
constexpr std::array<Aim, 4> aims{{{{0, -1}, {-0.5f, 0}},  // down, up, left, right
                                   {{0, 1}, {0.5f, 0.7f}},
                                   {{-1, 0}, {-0.8f, 0.7f}},
                                   {{1, 0}, {0.8f, 0.7f}}}};

}  // namespace

Routine Bullet::AutoShoot() {
    isPlayerState& player = *hub().Player_isMe;
    player.shootDirection = isPlayerState::Down;
    // The mode is looked at once per interval, so the first shot comes at once and a change of
    // mode ends the firing within half a second.
    while (player.MyMode == isPlayerState::Sword || player.MyMode == isPlayerState::Arena) {
        shoot();
        co_await seconds(fireInterval);
    }
}

void Bullet::shoot() {
    const isPlayerState& player = *hub().Player_isMe;
    // The direction is the index into aims, so both must keep the same order. In the arena every
    // shot goes down, wherever the player faces.
    const Aim& aim = aims.at(player.MyMode == isPlayerState::Arena ? isPlayerState::Down : player.shootDirection);
    Object& shot = templates().create("world/bullet", layer("world"));
    shot.setWorldPosition(player.object().worldPosition() + aim.muzzle);
    shot.get<Bullet>().moveDirection = aim.way;
    shot.show();
}

// Tries 16 cells, one to four away from the target against each direction of fire, and keeps the
// one with the shortest walk. For a shot to the right, the cells lie to the left of the target.
// Without a usable cell the result is empty.
std::optional<Cell> Bullet::placeToHit(Cell target) {
    constexpr int reach = 4;
    const WaysFrom ways(player().walker->cell(), playerWays);
    std::optional<Cell> nearest;
    std::size_t shortest = SIZE_MAX;
    for (const Aim& aim : aims)
        for (int away = 1; away <= reach; ++away) {
            const Cell cell = Cell::at(target.middle() - aim.way * static_cast<float>(away));
            const std::size_t length = ways.lengthTo(cell);
            // A length of 0 is no usable way. Of two equally long ways the one tried first stays.
            if (length == 0 || length >= shortest || isTaken(cell)) continue;
            nearest = cell;
            shortest = length;
        }
    return nearest;
}

void Bullet::created() {
    object().get<Sprite>().show("BirdSprite", saved().Characterdata.Cos_isBird);
    object().add<Collider>().carried = true;
    // At speed 10, two seconds let a shot that hits nothing fly 20 units.
    object().after(lifeTime, [this] { object().destroy(); });
}

void Bullet::tick() {
    object().setPosition(object().position() + moveDirection * speed * static_cast<float>(scene().clock.delta()));
}

// Whatever isn't Hittable is flown through. The first target takes the damage and ends the shot.
void Bullet::contactBegan(Collider& other) {
    auto* target = other.object().component<Hittable>();
    if (!target) return;
    target->TakeDamage(hub().Player_isMe->WeaponAtk, moveDirection);
    object().destroy();
}
