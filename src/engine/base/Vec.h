/*
 * Small value types for geometry and colour. Rect derives its edges from middle and size, and
 * Transform maps points, chains with other transforms and leads back through undo().
 */
#pragma once

#include <cmath>
#include <cstdint>

struct Vec2 {
    float x = 0, y = 0;

    constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
    constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
    // Part by part, as for a scale; this is no dot product.
    constexpr Vec2 operator*(Vec2 o) const { return {x * o.x, y * o.y}; }
    constexpr Vec2 operator*(float f) const { return {x * f, y * f}; }
    constexpr Vec2 operator/(float f) const { return {x / f, y / f}; }
    constexpr Vec2 operator-() const { return {-x, -y}; }
    constexpr Vec2& operator+=(Vec2 o) { return *this = *this + o; }
    constexpr Vec2& operator-=(Vec2 o) { return *this = *this - o; }
    constexpr bool operator==(const Vec2&) const = default;
    float length() const { return std::hypot(x, y); }
};

// A rectangle by its middle and its size; up is positive, as everywhere in the game.
struct Rect {
    Vec2 middle, size;

    constexpr float left() const { return middle.x - size.x / 2; }
    constexpr float right() const { return middle.x + size.x / 2; }
    constexpr float bottom() const { return middle.y - size.y / 2; }
    constexpr float top() const { return middle.y + size.y / 2; }
    // All four edges count as inside, so a point on the border between two neighbours lies in
    // both.
    constexpr bool contains(Vec2 p) const { return p.x >= left() && p.x <= right() && p.y >= bottom() && p.y <= top(); }
    constexpr bool operator==(const Rect&) const = default;
};

struct Colour {
    std::uint8_t r = 255, g = 255, b = 255, a = 255;

    constexpr Colour withAlpha(std::uint8_t alpha) const { return {r, g, b, alpha}; }
    constexpr bool operator==(const Colour&) const = default;
};

// Scaling, turning and moving in one: p → (a·x + c·y + x0, b·x + d·y + y0)
struct Transform {
    float a = 1, b = 0, c = 0, d = 1, x = 0, y = 0;

    // Scales first, then turns, then moves. With scale (2, 1), 90 degrees and position (5, 0), the
    // point (1, 0) becomes (2, 0), then (0, 2), and ends at about (5, 2).
    static Transform of(Vec2 position, Vec2 scale, float degrees) {
        if (degrees == 0) return {scale.x, 0, 0, scale.y, position.x, position.y};
        const float angle = degrees * 0.017453292519943295f, cosine = std::cos(angle), sine = std::sin(angle);
        return {cosine * scale.x, sine * scale.x, -sine * scale.y, cosine * scale.y, position.x, position.y};
    }
    constexpr Vec2 operator*(Vec2 p) const { return {a * p.x + c * p.y + x, b * p.x + d * p.y + y}; }
    // The right one acts first: (s * o) * p is s * (o * p), apart from rounding.
    constexpr Transform operator*(const Transform& o) const {
        return {a * o.a + c * o.b, b * o.a + d * o.b,     a * o.c + c * o.d,
                b * o.c + d * o.d, a * o.x + c * o.y + x, b * o.x + d * o.y + y};
    }
    // Takes off the move, then inverts the rest through its determinant. With a = 2, d = 4 and x =
    // 10, (14, 8) leads back to (2, 2). If an axis is scaled to 0 there is no way back, and the
    // result is (0, 0).
    constexpr Vec2 undo(Vec2 p) const {
        const float area = a * d - b * c;
        if (area == 0) return {};
        const Vec2 q{p.x - x, p.y - y};
        return {(d * q.x - c * q.y) / area, (a * q.y - b * q.x) / area};
    }
};
