#pragma once

#include <functional>

#include "engine/scene/Object.h"

class Sprite;

// Drives by to the left again and again, another car each time:
//     <figure component="CarMove" x="33" y="-20" run="68" speed="5"><sprite id="car"/></figure>
// One that "waits" leaves only when somebody starts it.
class CarMove : public Component {
   public:
    void StartMoving();  // unless it drives already
    void ResetCar();     // back to where it starts, and stops

    std::function<void()> onReachedTrigger;  // once a run, after thirty cells

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine MoveLoop();
    void drive(float distance);

    float moveDistance = 0, moveSpeed = 0, driven = 0;
    bool waits = false;
    Ref<Sprite> Img_Car;
    Running loop;
};
