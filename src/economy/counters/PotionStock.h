#pragma once

#include "data/records/CharacterData.h"
#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// What the travelling merchant has brought: three potions, each sold once. Two may be the same.
class PotionStock : public Component {
   public:
    int NowSelectIndex = 0;  // of which the player is being asked

    static const std::vector<PotionOffer>& offers();
    static Price price(const PotionOffer& offer);
    static bool halvesPrices();  // for those who could brew them themselves
    static bool soldOut();
    void sellSelected();

    void created() override;
};
