#pragma once

#include "creatures/critters/Runner.h"

// The rabbit that runs across the screen on holidays. Each catch is a point for that event's draw. It runs behind open
// windows, but for the quest window, which counts the points.
class RabbitEvent : public Runner {
   public:
    void EventRabbitStartSetting();  // when the game opens; outside of an event the points that are left go

    void tick() override;

   private:
    void caught(Object& where) override;
};
