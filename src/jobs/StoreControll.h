#pragma once

#include <vector>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// A workplace with its colleagues and customers.
class StoreControll : public Component {
   public:
    int Num_NowAlba = 0;
    std::vector<Ref<class EmtyNPC>> DummyNPC;  // customers
    Ref<EmtyNPC> WithNPC, SPNPC;               // the colleague, and somebody special

    void AlbaFirstSetting(int job) { NOT_BUILT(); }
};
