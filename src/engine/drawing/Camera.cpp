/*
 * Works out which part of the world the window shows. move(), registered for the camera phase,
 * glides the position after the followed object and picks a new shake offset; view() joins both
 * with the size from fit(), and margins() and toPixels() build on view().
 */
#include "engine/drawing/Camera.h"

#include "engine/base/Random.h"
#include "engine/scene/Scene.h"

namespace {
Camera* current = nullptr;
constexpr float widest = 2;
}  // namespace

Camera& camera() { return *current; }

Camera::Camera() {
    current = this;
    scene().each(Phase::Camera, [this] { move(); });
}

Camera::~Camera() { current = nullptr; }

void Camera::shake(double seconds, float reach) {
    shakeEnd = scene().clock.game() + seconds;
    shakeReach = reach;
}

void Camera::move() {
    // Capped at the whole way, so a long tick can't overshoot: at speed 15, a delta of 0.02 covers
    // 0.3 of the distance and 0.1 all of it.
    const float part = std::min(1.f, speed * static_cast<float>(scene().clock.delta()));
    if (followed) position += (followed->worldPosition() + offset - position) * part;

    const bool shaking = scene().clock.game() < shakeEnd;
    shaken = shaking ? Vec2{dice().real(-1, 1), dice().real(-1, 1)} * shakeReach : Vec2{};
}

void Camera::fit(Vec2 windowPixels) {
    window = windowPixels;
    halfHeight = window.x > window.y ? 12 / 1.3f : 12;
}

Rect Camera::view() const {
    // A window of 1080 × 1920 shows 13.5 by 24 cells.
    return {position + shaken, Vec2{halfHeight * std::min(window.x, widest * window.y) / window.y, halfHeight} * 2};
}

std::vector<Rect> Camera::margins() const {
    if (window.x <= widest * window.y) return {};
    const Rect seen = view();
    // Each margin is as wide as the whole window and touches the view's edge.
    const Vec2 size{seen.size.y * window.x / window.y, seen.size.y}, aside{(seen.size.x + size.x) / 2, 0};
    return {{seen.middle - aside, size}, {seen.middle + aside, size}};
}

Transform Camera::toPixels() const {
    const Rect seen = view();
    const float scale = window.y / seen.size.y;
    // A window of 3000 × 1000 has 500 pixels on either side.
    const float margin = std::max(0.f, window.x - widest * window.y) / 2;
    return {scale, 0, 0, -scale, margin - seen.left() * scale, seen.top() * scale};
}
