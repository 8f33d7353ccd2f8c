#pragma once

#include <initializer_list>

#include "engine/scene/Object.h"

// Some of the layers
class Layers {
   public:
    constexpr Layers() = default;
    constexpr Layers(Layer one) : bits(1u << static_cast<int>(one)) {}
    constexpr Layers(std::initializer_list<Layers> some) {
        for (Layers one : some) bits |= one.bits;
    }
    constexpr bool has(Layers any) const { return bits & any.bits; }

   private:
    unsigned bits = 0;
};

// A piece of ground: a box, or a circle when it has a radius.
struct Area {
    Vec2 middle, half;
    float radius = 0;

    bool overlaps(const Area& other) const;
    bool crosses(Vec2 from, Vec2 way) const;
    bool operator==(const Area&) const = default;
};

// The ground that an object covers: a wall, a zone, the feet of a figure. Others know it by its object's tag and
// layer. It moves and grows with its object, but it doesn't turn.
class Collider final : public Component {
   public:
    enum class Shape { Box, Circle };

    Shape shape = Shape::Box;
    Vec2 size{1, 1}, offset;  // a circle is as wide as its size
    bool trigger = false;     // contacts are told when one of the two is a trigger
    bool carried = false;     // by a figure: those that lie still never touch each other
    bool touchable = true;    // without it there are no contacts

    Area area() const;

    void shown() override;
    void hidden() override;
};
