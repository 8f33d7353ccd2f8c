#include "engine/Sprite.h"

namespace {
constexpr float pixelsPerCell = 80;
}

void Sprite::show(std::string_view family, int number) {
    if (auto picture = pictures().get(family, number)) show(std::move(picture));
}

void Sprite::draw(DrawList& list, const Transform& place) {
    const Picture* picture = shown_.get();
    if (!picture) return;
    const Vec2 size = picture->size(), middle = size / 2, from = foot.value_or(middle);
    picture->draw(list, place, {Vec2{middle.x - from.x, from.y - middle.y} / pixelsPerCell, size / pixelsPerCell},
                  tint);
}
