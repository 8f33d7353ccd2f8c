#pragma once

#include "engine/scene/Object.h"
#include "hub/floor/Flights.h"

// What the player gets flies to where it is kept: a counter, the bag, the closet. Goes on while game time stands still.
class ItemAcquireFx : public Component {
   public:
    void SpawnItems(int count, Flight flight, int uid, Object& from, Object& to);
    static Object& goalOf(Flight flight);

    void created() override;

   private:
    Object& freeIcon(Object& icons) const;
    Ref<Object> overTheRoom, overWindows;  // icons, of which those that are hidden are free
};
