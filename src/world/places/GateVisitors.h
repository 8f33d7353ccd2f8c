#pragma once

#include <map>
#include <string>

#include "engine/scene/Object.h"

enum class Visitor { Merchant, Seller, Ghost, Snowman, Stranger, Zombie, Santa };

// Who comes to the garden gate in certain weeks, and stays until a night sends them away. What they want is at their
// counters (economy/counters/GateCounters.cpp).
class GateVisitors : public Component {
   public:
    void arrive(Visitor visitor);  // from the street; a seller is one of three, by chance
    void comeBack();               // whoever has come is at the gate when the player comes home, also to another house
    void leave(Visitor visitor);   // on foot, and for nobody to meet any more
    void finish(Visitor visitor);  // there is nothing left to come back for

    void sendAway(Visitor visitor);  // at once
    void sendAllAway();              // but Santa

    // What belongs to a visit, such as the merchant's stock, is a component of the figure and goes with it.
    Ref<Object> figure(Visitor visitor) const;

   private:
    Object& enter(Visitor visitor);
    Routine walkIn(Ref<class EmtyNPC> person, int icon, std::string greeting);
    Routine shuffleIn(Ref<class Monster> zombie, int icon, std::string greeting);

    std::map<Visitor, Ref<Object>> figures;
};
