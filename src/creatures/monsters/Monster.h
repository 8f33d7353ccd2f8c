#pragma once

#include "creatures/monsters/Hittable.h"
#include "figures/ways/PathFinder.h"

// A monster that is pushed back by each hit. Tickled often enough, it giggles, drops something and goes.
//     <figure component="Monster" UID="3" health="8"><place use="creatures/monster"/></figure>
class Monster : public Hittable {
   public:
    int UID = 0;        // how it looks; with the next, what it drops (Drops.h)
    int _otherUse = 0;  // 0 to 2

    void setHealth(int full);
    int GetCurrentHealth() const { return currentHealth; }

    void StartMoveLoopSafe();        // it wanders about the forest for as long as it is shown
    Routine MovePath2(Cell target);  // where no way leads, it is there at once

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void created() override;

   protected:
    void hurt(int amount, Vec2 hitDirection) override;
    virtual void recoil(Vec2 hitDirection);
    virtual void Die();
    void pushBack(Vec2 direction, float speed);

    Ref<class CreatureFigure> figure;

   private:
    Routine AutoMoveLoop();
    RoutineOf<bool> walkTo(Cell target);
    void UpdateHealthBar();

    int maxHealth = 100, currentHealth = 100;
    Running coMoveLoop, coKnock;
    Ref<class Walker> walker;
    Ref<Object> healthBar;
};
