#include "ui/scenes/ScreenFade.h"

#include "engine/drawing/DrawList.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "hub/ControllCenter.h"

namespace {
constexpr Colour black{0, 0, 0}, clear{0, 0, 0, 0};
constexpr double length = 1.5;
}  // namespace

void ScreenFade::created() {
    object().add<Box>("layer");
    update();
}

// Whoever awaits a fade goes on when another one takes its place.
Routine ScreenFade::fade(Colour from, Colour to, double seconds) {
    stopTweens(object());
    target = to;
    const auto set = [this](Colour now) {
        colour = now;
        update();
    };
    set(from);
    co_await tween(object()).colour(from, to, seconds, set).inRealTime();
}

Routine ScreenFade::FadeIn() {
    if (target != black) co_await fade(clear, black, length);
}

Routine ScreenFade::FadeOut() {
    if (colour.a > 0) co_await fade(black, clear, length);
}

void ScreenFade::uncover() {
    if (target.a > 0) object().start(fade(colour, clear, 0.3));
}

Routine ScreenFade::guard(Routine scene) {
    try {
        co_await std::move(scene);
    } catch (...) {
        uncover();
        throw;
    }
}

void ScreenFade::showVeil(std::string_view name) {
    object().get<Box>().setColour(name);
    veiled = true;
    update();
}

void ScreenFade::hideVeil() {
    object().get<Box>().setColour("Transparent_Black");
    veiled = false;
    update();
}

void ScreenFade::block(int more) {
    blocks += more;
    update();
}

void ScreenFade::update() { object().get<Box>().set("taps", keepsTapsOff() ? "yes" : "no"); }

void ScreenFade::draw(DrawList& list, const Transform& place) {
    if (colour.a > 0) list.fill(place, {{}, object().get<Box>().size()}, colour);
}

TapBlock::TapBlock() : cover(hub().Panel_Black) { cover->block(1); }

TapBlock::~TapBlock() {
    if (cover) cover->block(-1);
}
