#include "engine/ui/Level.h"

#include "engine/drawing/DrawList.h"
#include "engine/scene/Object.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"

void Level::draw(DrawList& list, const Transform& place) {
    const Box& box = object().get<Box>();
    const Vec2 size = box.size();
    const float width = size.x * std::clamp(part, 0.f, 1.f);
    list.pushClip(place, {{(width - size.x) / 2, 0}, {width, size.y}});
    canvas().plates.fill(list, place, {{}, size}, box.style().plate.corners, box.style().bar);
    list.popClip();
}
