#pragma once

#include "engine/scene/Object.h"

// In the real April, four to eight rabbits hide about the place, each on a spot "HidingPlace".
class HolidayRabbits : public Component {
   public:
    void shown() override;

   private:
    Object& rabbit(std::size_t number);

    std::vector<Ref<Object>> Questmon;
};
