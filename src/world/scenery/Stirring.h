#pragma once

#include "engine/scene/Object.h"

// The small motion that keeps a place alive. Things of one kind are out of step, by where they stand.
//     <sprite src="port/boat" component="Stirring" does="bob"/>
// It does: sway (round its place), bob, spin, flicker, steam (rises and fades), drift (far to and fro), ripple.
class Stirring : public Component {
   public:
    void configure(const Element& element) override;
    void created() override;
    void tick() override;

   private:
    struct Pose {
        Vec2 moved = {};
        float turned = 0, grown = 0, faded = 0;
    };
    Pose (*poseAt)(float seconds) = nullptr;

    Vec2 home, size;
    float turn = 0;
};
