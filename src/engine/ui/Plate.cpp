#include "engine/ui/Plate.h"

#include "engine/drawing/DrawList.h"

namespace {

Rect grown(const Rect& rect, float by) { return {rect.middle, rect.size + Vec2{2 * by, 2 * by}}; }
Rect lower(const Rect& rect, float by) { return {rect.middle - Vec2{0, by}, rect.size}; }
Rect between(float left, float bottom, float right, float top) {
    return {{(left + right) / 2, (bottom + top) / 2}, {right - left, top - bottom}};
}

Plate::Corners grown(Plate::Corners corners, float by) {
    for (float& corner : corners) corner = corner > 0 ? std::max(0.f, corner + by) : 0;
    return corners;
}

// The upper left quarter of a disc
Bitmap quarter(int radius) {
    Bitmap bitmap{radius, radius, {}};
    for (int y = 0; y < radius; ++y) {
        for (int x = 0; x < radius; ++x) {
            const float distance = std::hypot(radius - x - 0.5f, radius - y - 0.5f);
            const float covered = std::clamp(radius - distance + 0.5f, 0.f, 1.f);
            bitmap.pixels.push_back(0xFFFFFF | static_cast<std::uint32_t>(std::lround(covered * 255)) << 24);
        }
    }
    return bitmap;
}

}  // namespace

const Region& PlatePainter::corner(int radius) {
    auto place = made.find(radius);
    if (place == made.end()) place = made.emplace(radius, atlas().add(quarter(radius))).first;
    return place->second;
}

void PlatePainter::fill(DrawList& list, const Transform& place, const Rect& where, const Plate::Corners& corners,
                        Colour colour) {
    const Transform pixels = list.toPixels() * place;
    const float scale = std::hypot(pixels.a, pixels.b), most = std::min(where.size.x, where.size.y) / 2;
    const float left = where.left(), right = where.right(), top = where.top(), bottom = where.bottom();
    const auto add = [&](const Rect& part) {
        if (part.size.x > 0 && part.size.y > 0) list.fill(place, part, colour);
    };
    const auto addCorner = [&](float radius, Vec2 tip, float x, float y) {
        const int size = static_cast<int>(std::lround(radius * scale));
        if (size < 1) return;
        Region region = corner(size);
        if (x < 0) std::swap(region.from.x, region.to.x);
        if (y > 0) std::swap(region.from.y, region.to.y);
        list.quad(region, place, {tip + Vec2{x, y} * (radius / 2), {radius, radius}}, colour);
    };

    std::array<float, 4> radius = corners;
    for (float& one : radius) one = std::min(one, most);
    const auto [topLeft, topRight, bottomRight, bottomLeft] = radius;
    const float upper = std::max(topLeft, topRight), under = std::max(bottomLeft, bottomRight);
    addCorner(topLeft, {left, top}, 1, -1);
    addCorner(topRight, {right, top}, -1, -1);
    addCorner(bottomRight, {right, bottom}, -1, 1);
    addCorner(bottomLeft, {left, bottom}, 1, 1);
    add(between(left + topLeft, top - upper, right - topRight, top));
    add(between(left, top - upper, left + topLeft, top - topLeft));
    add(between(right - topRight, top - upper, right, top - topRight));
    add(between(left, bottom + under, right, top - upper));
    add(between(left + bottomLeft, bottom, right - bottomRight, bottom + under));
    add(between(left, bottom + bottomLeft, left + bottomLeft, bottom + under));
    add(between(right - bottomRight, bottom + bottomRight, right, bottom + under));
}

void PlatePainter::draw(DrawList& list, const Transform& place, const Rect& where, const Plate& plate, Colour shade) {
    if (plate.fill.a == 0) return;
    const Plate::Corners outer = grown(plate.corners, plate.rim);
    if (plate.shade > 0) fill(list, place, lower(grown(where, plate.rim), plate.lip + plate.shade), outer, shade);
    if (plate.rim > 0) fill(list, place, grown(where, plate.rim), outer, plate.edge);
    if (plate.lip > 0) fill(list, place, lower(where, plate.lip), plate.corners, plate.edge);
    if (plate.border > 0) fill(list, place, where, plate.corners, plate.edge);
    fill(list, place, grown(where, -plate.border), grown(plate.corners, -plate.border), plate.fill);
}
