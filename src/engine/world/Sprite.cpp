#include "engine/world/SpriteArea.h"

void Sprite::show(PictureHandle picture) {
    shown_.set(std::move(picture));
    address.clear();
}

void Sprite::show(std::string_view next) {
    show(pictures().at(next));
    address = next;
}

void Sprite::renumber(std::string_view group, int number) {
    if (address.starts_with(group)) show(renumbered(address, number));
}

void Sprite::show(std::string_view family, int number) {
    if (auto picture = pictures().get(family, number)) show(std::move(picture));
}

Rect areaOf(const Sprite& sprite, const Picture& picture) {
    const Vec2 size = picture.size();
    float line = sprite.ground.value_or(size.y / 2);
    if (line < 0) line += size.y;
    return {Vec2{0, line - size.y / 2} / pixelsPerCell, size / pixelsPerCell};
}

std::optional<Rect> Sprite::ink() {
    const Picture* picture = shown_.get();
    if (!picture) return {};
    const Rect all = areaOf(*this, *picture), inked = picture->ink();
    return Rect{all.middle + inked.middle * all.size, inked.size * all.size};
}

void Sprite::draw(DrawList& list, const Transform& place) {
    if (const Picture* picture = shown_.get()) picture->draw(list, place, areaOf(*this, *picture), tint);
}
