#include "engine/ui/Image.h"

#include "engine/drawing/DrawList.h"
#include "engine/scene/Object.h"

namespace {

constexpr float pixelsPerUnit = 4;  // of pictures, as they are drawn

float fit(Vec2 size, Vec2 room) { return std::min(room.x / size.x, room.y / size.y); }

// The whole picture has room, or at least what is drawn of it.
Rect whereToDraw(const Picture& picture, const Rect& room, float enlarge) {
    const Vec2 size = picture.size();
    const float whole = fit(size, room.size);
    if (enlarge == 1) return {room.middle, size * whole};
    const Rect& ink = picture.ink();
    const Vec2 shown = size * std::min(fit(size * ink.size, room.size), whole * enlarge);
    return {room.middle - ink.middle * shown, shown};
}

}  // namespace

void Image::show(PictureHandle picture) {
    latest = std::move(picture);
    shown_.set(latest);
    object().get<Box>().changed();
}

void Image::show(std::string_view family, int number) {
    if (auto picture = pictures().get(family, number)) show(std::move(picture));
}

// A picture that the game has chosen stays, also when it was chosen before the first look and when only that changes.
void Image::restyled() {
    const std::string& source = object().get<Box>().style().picture;
    if (source == named) return;
    const bool chosen = named.empty() && latest;
    named = source;
    if (chosen) return;
    latest = pictures().at(source);
    shown_.set(latest);
}

Vec2 Image::measure(float room) {
    if (!latest || latest->size().x <= 0) return {};
    const Vec2 size = latest->size() / pixelsPerUnit;
    const bool given = object().get<Box>().style().width.has_value();
    return size * (given ? room / size.x : std::min(1.f, room / size.x));
}

void Image::draw(DrawList& list, const Transform& place) {
    const Picture* picture = shown_.get();
    if (!picture || part <= 0) return;
    const Box& box = object().get<Box>();
    const Rect where = whereToDraw(*picture, box.inner(), box.style().enlarge);
    if (part < 1)
        list.pushClip(place, {where.middle - Vec2{where.size.x * (1 - part) / 2, 0}, where.size * Vec2{part, 1}});
    picture->draw(list, place, where, tint.value_or(box.style().tint));
    if (part < 1) list.popClip();
}
