#pragma once

#include "engine/scene/Object.h"
#include "hub/hud/BonusBadges.h"

// What the player can take before a shift or a class: a potion, and the boosts.
//     <hbox use="life/work-boosts"/>
class WorkBoosts : public Component {
   public:
    void show(BonusBadges::Work work);
    void bind(Binder& b) override;

   private:
    void Btn_SelectPotion();

    bool job = true;
    Ref<Object> potion, speedBoost, payBoost, petSpeed;
};

void addWorkBoosts(class AdManager& ads);
