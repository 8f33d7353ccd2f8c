#pragma once

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// A shot of the toy blaster: the bird flies, tickles a monster, or is gone after two seconds.
class Bullet : public Component {
   public:
    // Twice a second, as long as the player holds the blaster
    static Routine AutoShoot();

    void created() override;
    void tick() override;
    void contactBegan(Collider& other) override;

   private:
    static void shoot();

    Vec2 moveDirection{0, -1};
};
