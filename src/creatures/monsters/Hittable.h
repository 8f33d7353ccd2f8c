#pragma once

#include "engine/scene/Object.h"

// What the blaster's shots and the creatures of the arena go for. Its template says how large it is to them:
//     <figure component="Monster" w="1.2" h="1.3" middle=".5"> … <sprite id="picture"/> … </figure>
class Hittable : public Component {
   public:
    void TakeDamage(int amount, Vec2 hitDirection);

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void hidden() override;

   protected:
    virtual void hurt(int amount, Vec2 hitDirection) = 0;
    void setHittable(bool on);

   private:
    Routine BlinkRoutine();
    void tint(Colour colour);

    Running coBlink;
    Ref<class Sprite> picture;
    Ref<Collider> body;
};

// Whoever is pushed slides along the nearer axis until a wall comes, and then settles on the nearest cell.
struct Push {
    float speed;
    double length;  // seconds, of the slide and of the settling alike
};
Routine Knockback(Ref<Object> figure, Vec2 direction, Push push);
Vec2 ClampToCardinal(Vec2 direction);

void puffAt(Object& figure);  // it comes or goes in a cloud
