#pragma once

#include <array>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Object.h"

enum class Visitor { Merchant, Seller, Ghost, Snowman, Stranger, Zombie };

// Who comes to the garden gate in certain weeks, and stays until a night sends them away.
class GateVisitors : public Component {
   public:
    void arrive(Visitor visitor) { NOT_BUILT(); }

    void sendAway(Visitor visitor) {
        if (const Ref<Object>& figure = figures[static_cast<std::size_t>(visitor)]) figure->destroy();
    }
    void sendAllAway() {
        for (const Ref<Object>& figure : figures)
            if (figure) figure->destroy();
    }

   private:
    std::array<Ref<Object>, 6> figures;  // by visitor. What belongs to one, such as a guide bubble, goes with it.
};
