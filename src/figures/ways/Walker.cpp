#include "figures/ways/Walker.h"

#include <fmt/format.h>

#include "engine/base/Log.h"
#include "engine/scene/Scene.h"

Path Walker::wayTo(Cell target, const WayRules& rules) const {
    Path way = findPath(cell(), target, rules);
    if (way.empty())
        logError(fmt::format("{}: no way leads from {} {} to {} {}", object().path(), cell().x, cell().y, target.x,
                             target.y));
    return way;
}

// The figure heads for the second cell from wherever it stands, or for the middle of the only one.
RoutineOf<bool> Walker::walk(Path path) {
    const int cells = static_cast<int>(path.size()), mine = ++walks;
    const bool isAside = cells == 1 && object().worldPosition() != path[0].middle() + offset;
    int next = isAside ? 0 : 1;
    if (cells > 0) heading = path.back();
    while (next < cells) {
        float left = speed * static_cast<float>(scene().clock.delta());
        while (next < cells && goTowards(path[next].middle() + offset, left)) onCell(next++);
        co_await nextTick();
        if (walks != mine) co_return false;
    }
    heading.reset();
    co_return next == cells;
}

void Walker::stop() {
    ++walks;
    heading.reset();
}

// Uses up what is left of this tick's way; true when it is there.
bool Walker::goTowards(Vec2 goal, float& left) {
    const Vec2 way = goal - object().worldPosition();
    const float distance = way.length();
    if (distance <= left) {
        left -= distance;
        object().setWorldPosition(goal);
        return true;
    }
    onStep(way);
    object().setWorldPosition(object().worldPosition() + way * (left / distance));
    return false;
}
