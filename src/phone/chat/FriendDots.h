#pragma once

#include <vector>

#include "engine/scene/Object.h"

// How far the player has come with somebody: a dot for each question, and for a sweetheart a heart for each date.
class FriendDots : public Component {
   public:
    void show(int npc);
    void bind(Binder& b) override;

   private:
    std::vector<Ref<class Box>> QuestDot, LoveDot;
};
