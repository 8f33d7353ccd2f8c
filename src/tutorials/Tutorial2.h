#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The parents' home and its garden.
class Tutorial2 : public Component {
   public:
    bool Firsthome = false;  // the first visit of all
    bool laidOut = false;    // since the place was made
    Ref<class EmtyNPC> _npcMom;

    void MyhomeFirstSetting(int kind) { NOT_BUILT(); }  // 0 by the button, 1 by the road

    void bind(Binder& b) override;
    void ParentPos() { NOT_BUILT(); }
    Routine takeAllowance();  // for the university's fees
};
