/*
 * Gives things their small movements, with numbers read from template attributes in configure.
 * Showing a thing starts its tween or endless routine, except for FireworkEffectImage2, which
 * waits for a call, and ObjRotation, which turns at each tick. Where a movement could leave
 * something halfway, shown or hidden stops its tweens and sets a known state.
 */
#include "ui/effects/Movements.h"

#include <sstream>

#include "engine/scene/Scene.h"
#include "engine/scene/Templates.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"

namespace {

// The present value is handed over as the fallback, so a missing attribute keeps the default from
// the class.
template <class Number>
void read(const Element& element, const char* name, Number& member) {
    member = element.number(name, static_cast<float>(member));
}

// Expects two numbers with a space between, such as "0 4".
void read(const Element& element, const char* name, Vec2& member) {
    if (element.has(name)) std::istringstream(element.text(name)) >> member.x >> member.y;
}

}  // namespace

void BounceEffect::configure(const Element& element) {
    read(element, "its-bounceHeight", bounceHeight);
    read(element, "its-bounceTime", bounceTime);
    read(element, "its-bounceDelay", bounceDelay);
}

void ScalePopEffect::configure(const Element& element) { read(element, "its-duration", duration); }

void ObjRotation::configure(const Element& element) { read(element, "its-rotationSpeed", rotationSpeed); }

void ObjUp::configure(const Element& element) {
    read(element, "its-StartPos", StartPos);
    read(element, "its-height", height);
    read(element, "its-Speed", Speed);
}

void FireworkEffectImage::configure(const Element& element) {
    read(element, "its-moveDistance", moveDistance);
    read(element, "its-duration", duration);
}

void TextColor::configure(const Element& element) { read(element, "its-duration", duration); }

void ObjControll::configure(const Element& element) {
    // The presence of its-jump or its-moveDistance switches that movement on. The duration and
    // speed attributes alone start nothing.
    UpdownCheck = element.has("its-jump");
    MoveCheck = element.has("its-moveDistance");
    read(element, "its-jump", jump);
    read(element, "its-jumpDuration", jumpDuration);
    read(element, "its-moveSpeed", moveSpeed);
    read(element, "its-moveDistance", moveDistance);
}

Routine BounceEffect::bounce() {
    // The angle runs from 0 to pi, so the sine climbs to 1 halfway and returns to 0. With a
    // bounceHeight of 0.3 the thing grows to 1.3 times its usual size and ends where it began.
    const auto swell = [this](float angle) { object().setScale(usual * (1 + std::sin(angle) * bounceHeight)); };
    for (;;) {
        co_await tween(object()).number(0, 3.14159265f, bounceTime, swell);
        co_await seconds(bounceDelay);
    }
}

void ScalePopEffect::shown() {
    // A tween left from an earlier showing would pull against the new one.
    stopTweens(object());
    object().setScale(0);
    tween(object()).scale(usual, duration, Ease::smoothStep);
}

// Starts from and ends at scale 1, whatever scale the thing had before.
void FireworkEffectImage2::CreateFireworkEffect() {
    stopTweens(object());
    object().setScale(1);
    tween(object()).scale(1.05f, 0.15).then().scale(1, 0.15);
}

void ObjRotation::tick() {
    object().setRotation(object().rotation() + rotationSpeed * static_cast<float>(Clock::tick));
}

void ObjUp::shown() {
    stopTweens(object());
    object().setPosition(StartPos);
    // Speed is in units a second: from 0 to a height of 50 at Speed 10 takes 5 seconds. If the
    // height isn't above the start, the thing stays at StartPos.
    if (height > StartPos.y) tween(object()).y(height, (height - StartPos.y) / Speed);
}

void FireworkEffectImage::shown() {
    // Position and opacity are set back first, because the last showing left the thing raised and
    // faded.
    object().setPosition(start);
    object().get<Box>().opacity = 1;
    tween(object()).y(start.y + moveDistance, duration, Ease::outQuad).opacity(0, duration).whenOver([this] {
        object().hide();
    });
}

void FireworkEffectImage::hidden() { stopTweens(object()); }

Routine TextColor::pulse() {
    constexpr Colour startColor{112, 0, 255}, endColor{255, 0, 255};
    const auto paint = [this](Colour now) {
        // The text takes its colour as hex digits: 112, 0, 255 becomes #7000FF.
        object().get<Text>().setColour(fmt::format("#{:02X}{:02X}{:02X}", now.r, now.g, now.b));
    };
    for (;;)
        co_await tween(object())
            .colour(startColor, endColor, duration, paint)
            .then()
            .colour(endColor, startColor, duration, paint);
}

void TextColor::hidden() { stopTweens(object()); }

void ObjControll::shown() {
    // Taken at each showing, so that hidden can put back whatever place and size the thing had by
    // then.
    home = object().position();
    size = object().scale();
    if (UpdownCheck) start(bob());
    if (MoveCheck) start(pace());
}

void ObjControll::hidden() {
    stopTweens(object());
    object().setPosition(home);
    object().setScale(size);
}

Routine ObjControll::bob() {
    for (;;) co_await tween(object()).position(home + jump, jumpDuration).then().position(home, jumpDuration);
}

Routine ObjControll::pace() {
    // The first walk goes left, with the width mirrored, and the next one comes home with the
    // usual width. By default 50 units at speed 10 take 5 seconds, after a pause of one second.
    for (bool left = true;; left = !left) {
        co_await seconds(1);
        object().setScale({left ? -size.x : size.x, size.y});
        co_await tween(object()).x(left ? home.x - moveDistance : home.x, moveDistance / moveSpeed);
    }
}
