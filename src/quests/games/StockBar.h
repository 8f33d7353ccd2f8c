#pragma once

#include "engine/scene/Component.h"

// One candle of the share chart: red and upwards, or blue and downwards.
class StockBar : public Component {
   public:
    Routine AnimateStockBar(Vec2 foot, float change);
};
