#pragma once

#include <array>

#include "engine/scene/Component.h"
#include "hub/floor/Rewards.h"

// What the travelling merchant has brought: three potions, each sold once. Two may be the same.
class PotionStock : public Component {
   public:
    struct Offer {
        int ItemUID = 0;
        bool Bool_Soldout = false;

        Price price() const;
    };
    std::array<Offer, 3> offers;
    int NowSelectIndex = 0;  // of which the player is being asked

    static bool halvesPrices();  // for those who could brew them themselves
    bool soldOut() const;
    void sellSelected();

    void created() override;
};
