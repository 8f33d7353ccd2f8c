#include "engine/world/Collider.h"

#include "engine/world/Contacts.h"

bool Area::overlaps(const Area& other) const {
    const float reach = radius + other.radius;
    const float x = std::abs(middle.x - other.middle.x) - half.x - other.half.x;
    const float y = std::abs(middle.y - other.middle.y) - half.y - other.half.y;
    return (x < 0 && y < 0) || (x < reach && y < reach && std::hypot(std::max(x, 0.f), std::max(y, 0.f)) < reach);
}

bool Area::crosses(Vec2 from, Vec2 way) const {
    const Vec2 start = from - middle;
    if (radius > 0) {
        const float length = way.x * way.x + way.y * way.y;
        const float nearest = length > 0 ? std::clamp(-(start.x * way.x + start.y * way.y) / length, 0.f, 1.f) : 0;
        return (start + way * nearest).length() < radius;
    }
    float enter = 0, leave = 1;
    for (auto [at, step, edge] : {std::tuple{start.x, way.x, half.x}, {start.y, way.y, half.y}}) {
        if (step == 0 && std::abs(at) >= edge) return false;
        if (step == 0) continue;
        enter = std::max(enter, (std::copysign(edge, -step) - at) / step);
        leave = std::min(leave, (std::copysign(edge, step) - at) / step);
    }
    return enter < leave;
}

Area Collider::area() const {
    const Transform& world = object().toWorld();
    const Vec2 half = Vec2{std::hypot(world.a, world.b), std::hypot(world.c, world.d)} * size / 2;
    if (shape == Shape::Circle) return {world * offset, {}, half.x};
    return {world * offset, half};
}

void Collider::shown() { Contacts::join(*this); }
void Collider::hidden() { Contacts::leave(*this); }
