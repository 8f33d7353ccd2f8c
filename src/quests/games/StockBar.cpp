/*
 * Grows one chart bar from its foot to a signed height.
 */
#include "quests/games/StockBar.h"

#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"

Routine StockBar::AnimateStockBar(Vec2 foot, float change) {
    constexpr double animationDuration = 0.3;
    constexpr float barWidth = 5;
    const auto reach = [this, foot](float height) {
        object().get<Box>().setSize({barWidth, std::max(std::abs(height), 1.f)});
        // Half the signed height finds the middle: foot.y 10 and change -20 end at y 0.
        object().setPosition({foot.x, foot.y + height / 2});
    };
    object().get<Box>().wear("falls", change < 0);
    reach(0);
    co_await tween(object()).number(0, change, animationDuration, reach);
}
