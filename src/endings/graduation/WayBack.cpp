/*
 * Plays the calendar backwards from lastTurn to firstTurn, with the date, a sinking level and a
 * bird that changes on the way. shown() starts the colours as a separate routine that circles
 * without end, while CountDownRoutine() comes to a finish.
 */
#include "endings/graduation/WayBack.h"

#include <fmt/format.h>

#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "life/Calendar.h"

namespace {
constexpr int windingBird = 107, dizzyBird = 89, wakefulBird = 62;
}

void WayBack::bind(Binder& b) {
    b("Colours", Colours);
    b("Img_birdicon", Img_birdicon);
    b("text_Reg", text_Reg);
    b("countdownText", countdownText);
    b("Weeks", Weeks);
}

void WayBack::announce(int icon, int sentence) {
    Img_birdicon->show("IconSprite", icon);
    text_Reg->set(T::S(sentence));
}

// Its last word stands there while the screen turns black.
Routine WayBack::CountDownRoutine() {
    constexpr double countdownSpeed = 0.03;
    constexpr int secondThird = 130, lastThird = 64;
    announce(wakefulBird, 392);  // “Turning back the clock...”
    for (int turn = lastTurn; turn >= firstTurn; --turn) {
        countdownText->set(Calendar::DateCal(turn));
        // Goes from 1 down to 0. Without the cast, the whole-number division would give 0 right
        // after the first step.
        Weeks->part = static_cast<float>(turn - firstTurn) / (lastTurn - firstTurn);
        // Comparing for equality is enough, as the loop passes through each turn. The sentence
        // stays the same here and just the bird changes.
        if (turn == secondThird) announce(windingBird, 392);  // “Turning back the clock...”
        if (turn == lastThird) announce(dizzyBird, 393);      // “Almost there...”
        co_await seconds(countdownSpeed);
    }
    announce(dizzyBird, 394);  // “Hold on tight!”
    co_await seconds(2);
    announce(wakefulBird, 391);  // “Good morning!”
}

Routine WayBack::SmoothColorTransition() {
    constexpr double colorChangeDuration = 1.5;
    constexpr Colour colors[]{{255, 217, 116}, {247, 163, 152}, {183, 154, 209}, {157, 210, 232}, {165, 212, 149}};
    const auto paint = [this](Colour now) {
        // {255, 217, 116} becomes #FFD974.
        Colours->set("plate", fmt::format("#{:02X}{:02X}{:02X}", now.r, now.g, now.b));
    };
    // The remainder leads from the last colour back to the first, so the circle closes without a
    // jump.
    for (std::size_t i = 0;; i = (i + 1) % std::size(colors))
        co_await tween(object()).colour(colors[i], colors[(i + 1) % std::size(colors)], colorChangeDuration, paint);
}
