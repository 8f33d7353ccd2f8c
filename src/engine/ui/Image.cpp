#include "engine/ui/Image.h"

#include "engine/DrawList.h"
#include "engine/Object.h"

namespace {

constexpr float pixelsPerUnit = 4;  // of pictures, as they are drawn

PictureHandle find(std::string_view source) {
    constexpr std::string_view emoji = "emoji ";
    return source.starts_with(emoji) ? pictures().emoji(source.substr(emoji.size())) : pictures().drawing(source);
}

}  // namespace

void Image::set(PictureHandle next) {
    picture = next;
    shown.set(std::move(next));
    object().get<Box>().changed();
}

// A picture that the game has set stays when the style changes.
void Image::restyled() {
    const std::string& named = object().get<Box>().style().picture;
    if (named == source) return;
    source = named;
    picture = source.empty() ? nullptr : find(source);
    shown.set(picture);
}

Vec2 Image::measure(float room) {
    if (!picture || picture->size().x <= 0) return {};
    const Vec2 size = picture->size() / pixelsPerUnit;
    const bool given = object().get<Box>().style().width.has_value();
    return size * (given ? room / size.x : std::min(1.f, room / size.x));
}

void Image::draw(DrawList& list, const Transform& place) {
    const Picture* now = shown.get();
    if (!now) return;
    const Box& box = object().get<Box>();
    Rect room = box.inner();
    const Vec2 size = now->size();
    const Rect where{room.middle, size * std::min(room.size.x / size.x, room.size.y / size.y)};
    if (fill < 1)
        list.pushClip(place,
                      {where.middle - Vec2{where.size.x * (1 - fill) / 2, 0}, {where.size.x * fill, where.size.y}});
    now->draw(list, place, where, tint.value_or(box.style().tint));
    if (fill < 1) list.popClip();
}
