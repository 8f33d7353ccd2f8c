#pragma once

#include <optional>

#include "engine/scene/Component.h"
#include "figures/ways/PathFinder.h"

// A shot of the toy blaster: the bird flies, tickles a monster, or is gone after two seconds.
class Bullet : public Component {
   public:
    // Twice a second, as long as the player holds the blaster
    static Routine AutoShoot();

    // From where it hits whoever stands there: the nearest cell in line with them
    static std::optional<Cell> placeToHit(Cell target);

    void created() override;
    void tick() override;
    void contactBegan(Collider& other) override;

   private:
    static void shoot();

    Vec2 moveDirection{0, -1};
};
