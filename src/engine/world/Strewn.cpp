#include "engine/world/Strewn.h"

#include "engine/base/Random.h"
#include "engine/scene/Object.h"
#include "engine/world/TileMap.h"

void Strewn::created() {
    const auto& map = object().parent()->get<TileMap>();
    for (auto& thing : things) shown.push_back(pictures().at(thing));
    Random dice(seed);
    auto fits = [&](Vec2 middle, Vec2 half) {
        for (int y = std::lround(middle.y - half.y); y <= std::lround(middle.y + half.y); ++y)
            for (int x = std::lround(middle.x - half.x); x <= std::lround(middle.x + half.x); ++x)
                if (map.sign(x, y) != ground) return false;
        return true;
    };
    // From behind to the front, so that they lie before one another
    for (int y = static_cast<int>(map.size().y) - 1; y >= 0; --y)
        for (int x = 0; x < map.size().x; ++x) {
            if (map.sign(x, y) != ground || !dice.chance(share)) continue;
            const int kind = dice.below(static_cast<int>(things.size()));
            const Vec2 at{x + dice.real(-0.5f, 0.5f), y + dice.real(-0.5f, 0.5f)};
            if (fits(at, room(kind) / 2)) lying.push_back({at, kind});
        }
}

Vec2 Strewn::room(int kind) const { return shown[kind] ? shown[kind]->size() * (size / pixelsPerCell) : Vec2{}; }

void Strewn::renumber(std::string_view group, int number) {
    for (std::size_t i = 0; i < things.size(); ++i)
        if (things[i].starts_with(group)) shown[i] = pictures().at(renumbered(things[i], number));
}

void Strewn::draw(DrawList& list, const Transform& place) {
    for (auto& thing : lying)
        if (auto& picture = shown[thing.kind]) picture->draw(list, place, {thing.at, room(thing.kind)});
}
