#pragma once

#include "engine/scene/Component.h"

// How the player gets to know one feature after the other, each when it is first of use.
class FeatureTutorials : public Component {
   public:
    void remind();     // of what comes next
    void Tuto_Item();  // the first gadget came by phone

    void created() override;
};
