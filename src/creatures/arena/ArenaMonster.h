#pragma once

#include "creatures/monsters/Monster.h"

// A jelly out of the saucer. It walks straight up, and at the line takes what is left of its health from the score.
class ArenaMonster : public Monster {
   public:
    float moveSpeed = 0.3f;
    std::optional<float> waitsAt;  // in the lesson it goes no higher

    void FadeAndDestroy();

    void tick() override;

   private:
    void recoil(Vec2 hitDirection) override;
    void Die() override {}
    void crossLine();

    bool fades = false;
};
