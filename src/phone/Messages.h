#pragma once

#include <string>

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Threads with the townspeople, and how much they like the player.
class Messages : public Component {
   public:
    void MakeMessage(int npc, int question) { NOT_BUILT(); }
    void MakeLove(int npc, int other) { NOT_BUILT(); }
    void MessageCount() { NOT_BUILT(); }
    static std::string GetNPCName(int uid);  // the player may have given another one
    static int GetLoveText(int score) {
        NOT_BUILT();
        return 0;
    }
    static int GetLoveText_notFirend(int score) {
        NOT_BUILT();
        return 0;
    }
};
