#pragma once

#include "engine/scene/Component.h"

// A mushroom bed at home, which picks its own mushroom every ten minutes. The real clock counts its time down, wherever
// the player is. There are four:
//     <place use="farm/mushroom-bed" number="0" x="4" y="-7"/>
class Field : public Component {
   public:
    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void tick() override;

   private:
    void AutoHarvest();

    int Mynum = 0;
    int shownTime = -1;
    Ref<class Sign> timerText;
};
