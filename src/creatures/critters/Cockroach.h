#pragma once

#include "creatures/critters/Runner.h"

// The small critter that runs across the screen about once a minute. Whoever catches it may find a gem or a ticket.
class Cockroach : public Runner {
   public:
    void CocStartSetting();  // anew, as the cockroach or the puppy of the settings

   private:
    void caught(Object& where) override;

    bool puppy = false;
};
