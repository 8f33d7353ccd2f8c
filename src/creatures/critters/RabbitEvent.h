#pragma once

#include "creatures/critters/Runner.h"

// The rabbit that runs across the screen on holidays. Each catch is a point for that event's draw. While the quest
// window counts them, it runs along the upper edge of that.
class RabbitEvent : public Runner {
   public:
    void EventRabbitStartSetting();  // when the game opens; outside of an event the points that are left go

   private:
    std::optional<Track> track() const override;
    void caught(Object& where) override;
};
