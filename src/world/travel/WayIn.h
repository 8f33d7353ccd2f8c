#pragma once

#include "engine/scene/Object.h"

// A tap anywhere on a house leads to its door:
//     <zone component="WayIn" door="0 -3" w="8" h="6"/>
class WayIn : public Component {
   public:
    void setDoor(Vec2 fromHere);

    void configure(const Element& element) override;
};
