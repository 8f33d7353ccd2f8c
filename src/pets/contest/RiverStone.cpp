/*
 * Animates one tube, which SetStone makes ready again after each Sink so that it can serve another
 * row.
 */
#include "pets/contest/RiverStone.h"

#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"

void RiverStone::bind(Binder& b) {
    b("Visual", Visual);
    b("Landing", Landing);
    b("Splash", Splash);
}

void RiverStone::SetStone() {
    // A sinking still under way would go on moving and fading the tube that is being reused.
    stopTweens(*Visual);
    Visual->get<Image>().show(
        format("river/tube: cloth {0}", dice().oneOf({"coral", "dandelion", "leaf", "lilac", "rose"})));
    Visual->get<Box>().opacity = 1;
    Splash->hide();
    // Shifts the wave, so that tubes set at the same moment don't bob in step.
    floatRandomOffset = dice().real(0, 100);
    afloat = true;
}

void RiverStone::tick() {
    constexpr float floatPower = 2, floatSpeed = 1.5f;
    const float time = static_cast<float>(scene().clock.real()) + floatRandomOffset;
    if (afloat) Visual->setPosition({0, floatPower * std::sin(time * floatSpeed)});
}

void RiverStone::Sink() {
    constexpr float depth = 16;
    // Must come before the tween, since tick would otherwise set the height again and undo the
    // sinking.
    afloat = false;
    tween(*Visual).y(-depth, sinkSeconds, Ease::smoothStep).opacity(0, sinkSeconds, Ease::inQuad).inRealTime();
    Splash->show();
}

Vec2 RiverStone::landing() const { return Landing->worldPosition(); }
