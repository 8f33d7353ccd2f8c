/*
 * Draws the picture last shown, scaled from pixels to cells; until there is one, draw() does
 * nothing. A failed lookup by number leaves the earlier picture in place.
 */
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
    const Vec2 size = picture->size();
    float line = ground.value_or(size.y / 2);
    if (line < 0) line += size.y;
    picture->draw(list, place, {Vec2{0, line - size.y / 2} / pixelsPerCell, size / pixelsPerCell}, tint);
}
