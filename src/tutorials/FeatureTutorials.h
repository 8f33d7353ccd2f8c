#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The guided scenes that show a feature when it is first met.
class FeatureTutorials : public Component {
   public:
    void TutoPetSet() { NOT_BUILT(); }
    void Tuto_Univ() { NOT_BUILT(); }
};
