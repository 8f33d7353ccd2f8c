/*
 * Presses a button by sinking its box over several ticks. A new press or release stops the running
 * routine and goes on from the depth reached, so a quick tap doesn't jump.
 */
#include "engine/ui/Button.h"

#include "engine/scene/Clock.h"
#include "engine/scene/Object.h"
#include "engine/ui/Box.h"

void Button::enable(bool on) {
    reacts = on;
    object().get<Box>().wear("off", !on);
}

// Its thick edge goes in but for a small rest. Flat ones move only a little.
void Button::press(bool down) {
    if (!object().shown()) return;
    // A lip of 4 sinks by 3.5, one of 1.5 or less by 1.
    const float depth = std::max(1.f, object().get<Box>().style().plate.lip - 0.5f);
    sinking.stop();
    sinking = start(down ? sinkTo(depth, 0.05) : sinkTo(0, 0.1));
}

Routine Button::sinkTo(float depth, double seconds) {
    const float from = object().get<Box>().sunk;
    const int steps = static_cast<int>(std::lround(seconds / Clock::tick));
    for (int step = 1; step <= steps; ++step) {
        sink(from + (depth - from) * static_cast<float>(step) / static_cast<float>(steps));
        co_await nextTick();
    }
}

void Button::sink(float depth) {
    Box& box = object().get<Box>();
    // Moves by the change in depth, so returning to 0 undoes exactly what pressing did.
    object().setPosition(object().position() + Vec2{0, std::exchange(box.sunk, depth) - depth});
}

void Button::hidden() { sink(0); }
