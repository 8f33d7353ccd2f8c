#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// The one way in which the player gets things: entries are queued, then counted and shown.
class ItemGet : public Component {
   public:
    void ItemDataSetting(int index, int kind, int uid, int amount) { NOT_BUILT(); }
    void ItemCal() { NOT_BUILT(); }
    std::string GenerateUniquePetCode() {
        NOT_BUILT();
        return {};
    }
};
