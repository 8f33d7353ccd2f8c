/*
 * Slides a thing by the change in its offset, so moves made by the layout meanwhile are kept.
 */
#include "ui/effects/SlideFrom.h"

Tween slideFrom(float aside, Object& thing, double seconds, Ease::Curve ease) {
    auto slide = [thing = Ref(thing), now = 0.f](float next) mutable {
        thing->setPosition(thing->position() + Vec2{next - std::exchange(now, next), 0});
    };
    // Must run before the tween takes its copy of slide, which then starts with now equal to
    // aside.
    slide(aside);
    return tween(thing).number(aside, 0, seconds, slide, ease);
}
