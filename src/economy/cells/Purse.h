#pragma once

#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// What the player has of one currency, for shops that cover the head-up display. It keeps itself up to date.
//     <chip use="economy/purse" its-holds="gems"/>      money, gems, stars, or the number of a kind of ticket
class Purse : public Component {
   public:
    void hold(RewardKind other);

    void configure(const Element& element) override;
    void bind(Binder& b) override;
    void shown() override { count(); }
    void tick() override;

   private:
    void count();

    RewardKind currency = RewardKind::Money;
    double counted = 0;
    Ref<class Image> sign;
    Ref<class Text> amount;
};
