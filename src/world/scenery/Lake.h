#pragma once

#include "engine/world/Collider.h"

// What is drawn of a water beyond the zone in which one swims, and that holds it. A tap there leads in as far as one
// gets.
//     <zone component="Trigger" does="swim" tag="Water" w="9" h="4"><zone component="Lake" w="11" h="8"/></zone>
class Lake : public Component {
   public:
    void created() override { object().get<Collider>().touchable = false; }
};
