#pragma once

#include <optional>
#include <string>

#include "engine/scene/Object.h"

class Collider;

// A tap on what is drawn leads to the zone that belongs to it: that in which it stands, or else the nearest that takes
// the player over or where somebody serves, unless it says where. A picture is tapped where it is seen. What lies
// behind a barrier is closed, and says so.
//     <sprite component="WayIn" src="shop/claw-machine: cloth berry cream" x="16" y="-11.1"/>
//     <zone component="WayIn" door="0 -3" w="8" h="6"/>
//     <sprite component="WayIn" part-of="Grid_Basin" src="things/fridge: cloth sky" x="1" y="2.6"/>
class WayIn : public Component {
   public:
    // Into the zone or to the person there, or just to that place. Whoever stands in the zone already meets it once
    // more.
    static void lead(Vec2 place);

    void setDoor(Vec2 fromHere) { door = fromHere; }

    void configure(const Element& element) override;
    void created() override;

   private:
    void tapped() const;
    const Collider* ownZone() const;

    std::optional<Vec2> door;
    std::string partOf;  // what is tapped instead
};
