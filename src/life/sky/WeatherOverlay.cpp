/*
 * The gloom of the weather and the falling snow or rain are drawn over the camera's view. letFall
 * chooses the picture, tick moves its opacity up or down, and draw cuts the sheltered areas out of
 * the view and paints the rest. Two fields divide the work: one holds what should fall now, the
 * other what was last seen falling, so that a picture can still fade out after the weather has
 * cleared.
 */
#include "life/sky/WeatherOverlay.h"

#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawList.h"
#include "engine/scene/Scene.h"
#include "engine/world/Contacts.h"
#include "world/scenery/Earth.h"
#include "world/scenery/HouseShell.h"

namespace {

// The picture is repeated all over the view. Two such curtains give depth.
struct Curtain {
    float size;  // of the picture, in cells
    Vec2 speed;  // cells a second
    float sway;  // to either side
    float opacity;
};
constexpr std::array<Curtain, 2> snow{{{5, {-0.2f, -0.9f}, 0.2f, 0.7f}, {8, {0.1f, -1.6f}, 0.4f, 0.95f}}};
constexpr std::array<Curtain, 2> rain{{{5, {-2.4f, -9}, 0, 0.55f}, {8, {-3.7f, -14}, 0, 0.9f}}};

// The grid of pictures depends on time and curtain only, not on the area. Neighbouring areas
// therefore continue the same pattern without a seam.
void drawCurtain(DrawList& list, const Picture& picture, const Curtain& curtain, const Rect& area, float opacity) {
    const double time = scene().clock.game();
    const Vec2 low = area.middle - area.size / 2, high = area.middle + area.size / 2;
    const auto firstCorner = [&](float edge, double moved) {
        // Only the remainder of the way matters, as the pattern repeats. The result is the last
        // corner at or before the edge: with size 5, 12 cells moved and the edge at 3, the shift
        // is 2 and the corner lies at 2.
        const auto shift = static_cast<float>(std::fmod(moved, curtain.size));
        return std::floor((edge - shift) / curtain.size) * curtain.size + shift;
    };
    const Vec2 size{curtain.size, curtain.size};
    const Colour tint = Colour{}.withAlpha(static_cast<std::uint8_t>(255 * opacity * curtain.opacity));
    // The size is part of the phase, so the two snow curtains don't swing in step.
    const float left = firstCorner(low.x, curtain.speed.x * time + curtain.sway * std::sin(time * 1.3 + curtain.size));
    for (float y = firstCorner(low.y, curtain.speed.y * time); y < high.y; y += curtain.size)
        for (float x = left; x < high.x; x += curtain.size) picture.draw(list, {}, {Vec2{x, y} + size / 2, size}, tint);
}

// What is left of the areas around a hole
std::vector<Rect> without(const std::vector<Rect>& areas, const Rect& hole) {
    std::vector<Rect> rest;
    const auto keep = [&](float left, float right, float bottom, float top) {
        if (left < right && bottom < top)
            rest.push_back({{(left + right) / 2, (bottom + top) / 2}, {right - left, top - bottom}});
    };
    // Up to four pieces remain: strips of full width below and above the hole, and the parts left
    // and right of it in between. They must not overlap, or the gloom would be laid twice. For an
    // area from 0 to 10 both ways and a hole 4 to 6 wide and 0 to 3 high, the lower strip is empty
    // and dropped, and three pieces stay. A hole that misses the area leaves it whole.
    for (const Rect& area : areas) {
        const float bottom = std::clamp(hole.bottom(), area.bottom(), area.top());
        const float top = std::clamp(hole.top(), area.bottom(), area.top());
        keep(area.left(), area.right(), area.bottom(), bottom);
        keep(area.left(), area.right(), top, area.top());
        keep(area.left(), std::min(hole.left(), area.right()), bottom, top);
        keep(std::max(hole.right(), area.left()), area.right(), bottom, top);
    }
    return rest;
}

}  // namespace

void WeatherOverlay::letFall(Weather next) {
    weather = next;
    // Clear keeps the picture for the fade. The same kind coming back goes on from the opacity it
    // has, while another kind starts again from nothing.
    if (next == Weather::Clear || next == seen) return;
    seen = next;
    opacity = 0;
    flakes.set(pictures().drawing(next == Weather::Snow ? "nature/snowfall" : "nature/rainfall"));
}

void WeatherOverlay::tick() {
    constexpr double fade = 0.5;
    // The share of the fade that this tick covers: a delta of 0.1 seconds moves the opacity by
    // 0.2.
    const auto step = static_cast<float>(scene().clock.delta() / fade);
    opacity = std::clamp(opacity + (weather == Weather::Clear ? -step : step), 0.f, 1.f);
}

// Rooms stay dry, and their lamps keep half of the gloom out.
void WeatherOverlay::draw(DrawList& list, const Transform&) {
    const Picture* picture = opacity > 0 ? flakes.get() : nullptr;
    if (cast.a == 0 && !picture) return;
    std::vector<Rect> outdoors{camera().view()};
    for (const Rect& room : HouseShell::shelters()) outdoors = without(outdoors, room);
    for (const Collider* one : contacts().shown())
        if (one->object().component<Earth>()) outdoors = without(outdoors, {one->area().middle, one->area().half * 2});

    // One half is laid over the whole view and the other only outdoors, so a cast of 44 gives 22
    // in a room and two layers of 22 outside.
    const Colour half = cast.withAlpha(cast.a / 2);
    list.fill({}, camera().view(), half);
    for (const Rect& area : outdoors) {
        // The pictures stick out over the edges of an area, and the clip trims them there. It has
        // to be popped before the next area.
        list.pushClip({}, area);
        list.fill({}, camera().view(), half);
        if (picture)
            for (const Curtain& curtain : seen == Weather::Snow ? snow : rain)
                drawCurtain(list, *picture, curtain, area, opacity);
        list.popClip();
    }
}
