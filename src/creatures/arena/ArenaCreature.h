#pragma once

#include "engine/scene/Object.h"

// A creature that the player has summoned. It walks down the arena, goes for whatever it bumps into, and bounces off.
class ArenaCreature : public Component {
   public:
    void ArenaCreFirstSetting(int uid, int atk);

    void bind(Binder& b) override;
    void tick() override;
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    Routine AttackLoop();
    Routine PlayAttackEffectOnce();
    void lockOn();

    int attackPower = 0;
    std::vector<Ref<class Hittable>> touched;
    Ref<Hittable> target;
    Running attacking, bouncing;
    Ref<class CreatureFigure> figure;
    Ref<Object> AtkEffect;
};
