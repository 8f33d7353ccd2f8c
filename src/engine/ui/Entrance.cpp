#include "engine/ui/Entrance.h"

#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"

namespace {

struct Way {
    double seconds = 0;
    Ease::Curve ease = Ease::linear;
    float size = 1, rise = 0;  // that it begins with, and from how far below
    float root = 0;            // the height that stays where it is: 0 the middle, -0.5 the lower edge
};
constexpr std::array<Way, 4> ways{{
    {},
    {.seconds = 0.18, .ease = Ease::outBack, .size = 0.92f},
    {.seconds = 0.15, .ease = Ease::outQuad, .size = 0.7f, .root = -0.5f},
    {.seconds = 0.2, .ease = Ease::outCubic, .rise = 40},
}};

// Only adds to where and how large the object is, so that others can move it, too.
struct Growth {
    Ref<Object> object;
    Way way;
    float height;
    float size = 1, shift = 0;

    void operator()(float part) {
        const float next = std::lerp(way.size, 1.f, part);
        const float lower = way.root * height * (1 - next) - way.rise * (1 - part);
        object->setScale(object->scale() * (next / std::exchange(size, next)));
        object->setPosition(object->position() + Vec2{0, lower - std::exchange(shift, lower)});
    }
};

}  // namespace

void enter(Box& box) {
    const Way& way = ways[static_cast<std::size_t>(box.style().entrance)];
    if (way.seconds == 0) return;
    Growth growth{box.object(), way, box.size().y};
    growth(0);
    tween(box.object()).number(0, 1, way.seconds, growth, way.ease).inRealTime();
}
