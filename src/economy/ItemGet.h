#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// The one way in which the player gets things: entries are queued, then counted and shown.
class ItemGet : public Component {
   public:
    void ItemDataSetting(int index, int kind, int uid, int amount) { NOT_BUILT(); }
    void ItemCal() { NOT_BUILT(); }

    struct Reward {
        int kind, uid, amount;
    };
    void give(std::initializer_list<Reward> rewards) {  // all at once, as the reward window shows them
        for (int index = 0; auto& [kind, uid, amount] : rewards) ItemDataSetting(index++, kind, uid, amount);
        ItemCal();
    }
    std::string GenerateUniquePetCode() {
        NOT_BUILT();
        return {};
    }
};
