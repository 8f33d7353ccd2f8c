/*
 * Makes a pale ghost sway around its place until it is tapped. haunt starts an endless hover
 * routine, and that running routine doubles as the sign that the ghost can still be counted. The
 * tap stops it, raises the saved counter and starts the fade.
 */
#include "quests/sightings/EventGhost.h"

#include <numbers>

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"

namespace {

constexpr float pale = 80 / 255.f;

// No two float alike.
struct Swing {
    static float anyAngle() { return dice().real(0, 2 * std::numbers::pi_v<float>); }

    // spdWobble is computed from spdMain, so spdMain must stay declared before it.
    float spdMain = dice().real(0.25f, 0.55f), spdWobble = spdMain * dice().real(0.5f, 1.2f);
    Vec2 amp{dice().real(2, 6), dice().real(5, 12)}, phase{anyAngle(), anyAngle()}, noise{anyAngle(), anyAngle()};
    float drift = dice().real(0.2f, 1) * 0.1f;

    // The restless part adds at most 0.3 of the amplitude and the drift at most 0.1, so the ghost
    // strays no further than 6 * 1.3 + 0.1 = 7.9 sideways and 15.7 up or down.
    Vec2 at(float t) const {
        const auto restless = [t](float begin) { return 0.3f * std::sin(begin + 0.6f * t) * std::cos(0.37f * t); };
        const float round = t * spdMain * 0.15f;
        return {amp.x * (std::sin(phase.x + t * spdMain) + restless(noise.x)) + std::cos(round) * drift,
                amp.y * (std::sin(phase.y + t * spdWobble) + restless(noise.y)) + std::sin(round) * drift};
    }
};

}  // namespace

void EventGhost::bind(Binder& b) {
    b("_img", _img);
    b("_text", _text);
    object().get<Button>().onTap = [this] { Btn_Click(); };
}

void EventGhost::haunt() {
    _img->opacity = pale;
    floating = start(hover());
}

Routine EventGhost::hover() {
    // The place is read once; adding the swing to the current position would make the ghost wander
    // off.
    const Vec2 base = object().position();
    const Swing swing;
    for (double t = 0;; t += scene().clock.delta()) {
        object().setPosition(base + swing.at(static_cast<float>(t)));
        co_await nextTick();
    }
}

void EventGhost::Btn_Click() {
    // A second tap during the fade ends here, so a ghost counts once for each haunt.
    if (!floating.running()) return;
    floating.stop();
    ++change(saved().Questdata).Event_CreatrueEx_9;
    start(fadeOut());
}

Routine EventGhost::fadeOut() {
    constexpr double fadeDuration = 2;
    constexpr float vanishScale = 2;
    object().get<Box>().set("taps", "no");  // another one may float behind it
    _text->object().show();
    // Not awaited, so the picture grows while the whole ghost fades over the same two seconds.
    tween(_img->object()).scale(vanishScale, fadeDuration);
    co_await tween(object()).opacity(0, fadeDuration);
    object().hide();
}
