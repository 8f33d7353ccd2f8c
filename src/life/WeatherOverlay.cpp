/*
 * Draws snow or rain over the view as two moving layers of one repeated picture. letFall sets the
 * weather and picks the picture, tick moves the opacity, and draw paints with it. The weather
 * wanted now and the last one that fell are kept apart, so that a fall which has ended still has
 * its picture and curtains while it fades.
 */
#include "life/WeatherOverlay.h"

#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawList.h"
#include "engine/scene/Scene.h"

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

void drawCurtain(DrawList& list, const Picture& picture, const Curtain& curtain, float opacity) {
    const double time = scene().clock.game();
    const Rect view = camera().view();
    const Vec2 low = view.middle - view.size / 2, high = view.middle + view.size / 2;
    // Finds the tile corner at or just before the edge, so that no gap shows there. With size 5,
    // edge -12 and 7 cells moved, the shift is 2, floor(-14 / 5) is -3, and the corner lies at
    // -13. The remainder is taken in double, before narrowing, to keep the motion smooth at large
    // times.
    const auto firstCorner = [&](float edge, double moved) {
        const auto shift = static_cast<float>(std::fmod(moved, curtain.size));
        return std::floor((edge - shift) / curtain.size) * curtain.size + shift;
    };
    const Vec2 size{curtain.size, curtain.size};
    const Colour tint = Colour{}.withAlpha(static_cast<std::uint8_t>(255 * opacity * curtain.opacity));
    // Adding the size to the phase keeps the two curtains from swaying in step.
    const float left = firstCorner(low.x, curtain.speed.x * time + curtain.sway * std::sin(time * 1.3 + curtain.size));
    for (float y = firstCorner(low.y, curtain.speed.y * time); y < high.y; y += curtain.size)
        for (float x = left; x < high.x; x += curtain.size) picture.draw(list, {}, {Vec2{x, y} + size / 2, size}, tint);
}

}  // namespace

void WeatherOverlay::letFall(Weather next) {
    weather = next;
    // Clear leaves seen and the picture alone for the fade. The same weather coming back goes on
    // from the opacity it had.
    if (next == Weather::Clear || next == seen) return;
    seen = next;
    opacity = 0;
    flakes.set(pictures().drawing(next == Weather::Snow ? "nature/snowfall" : "nature/rainfall"));
}

void WeatherOverlay::tick() {
    constexpr double fade = 0.5;
    // A full fade takes half a second: a tick of 0.1 seconds moves the opacity by 0.2.
    const auto step = static_cast<float>(scene().clock.delta() / fade);
    opacity = std::clamp(opacity + (weather == Weather::Clear ? -step : step), 0.f, 1.f);
}

void WeatherOverlay::draw(DrawList& list, const Transform&) {
    if (cast.a > 0) list.fill({}, camera().view(), cast);
    const Picture* picture = opacity > 0 ? flakes.get() : nullptr;
    if (!picture) return;
    for (const Curtain& curtain : seen == Weather::Snow ? snow : rain) drawCurtain(list, *picture, curtain, opacity);
}
