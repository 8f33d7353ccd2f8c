#pragma once

#include "engine/scene/Component.h"

// A nest in which an egg appears every five seconds: at the farm while eggs are collected there, and five times a visit
// on the road with the hens, where only some nests are in use.
class ChickenEgg : public Component {
   public:
    void configure(const Element& element) override;
    void shown() override { start(SpawnEveryFiveSeconds()); }

   private:
    Routine SpawnEveryFiveSeconds();

    bool EggGo = false;
};
