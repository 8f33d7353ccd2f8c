#pragma once

#include "engine/world/Tappable.h"

// A tip in somebody's bubble. Each tap pays.
class EmotionColl : public Tappable {
   public:
    void offer();
    void created() override;
    void hidden() override { onTap = nullptr; }
};
