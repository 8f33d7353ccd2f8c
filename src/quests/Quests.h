#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Counters of the day, the month and the season, and the red dots that tell of them.
class Quests : public Component {
   public:
    void QuestCheck() { NOT_BUILT(); }
    int GetTotalCos() {
        NOT_BUILT();
        return 0;
    }
    int GetTotalItem() {
        NOT_BUILT();
        return 0;
    }
    bool HasClaimableInstNpcQuest() {
        NOT_BUILT();
        return false;
    }
};
