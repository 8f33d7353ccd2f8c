#pragma once

#include "engine/world/Collider.h"

// Ground that one sees cut open, as around a cellar: no rain falls through it.
//     <zone component="Earth" y="-11" w="100" h="28"/>
class Earth : public Component {
   public:
    void created() override { object().get<Collider>().touchable = false; }
};
