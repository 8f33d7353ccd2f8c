/*
 * Reads and starts the saved cooldowns, and keeps a label and the look of its button in step with
 * one of them. The seconds are in PlayTimedata, reached through the member pointer from
 * cooldownOf(), so several Countdowns can show the same timer. follow() chooses it, tick() looks
 * for a change and refresh() draws.
 */
#include "hub/floor/Countdown.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "engine/world/Tappable.h"
#include "hub/floor/Day.h"
#include "life/clock/Timers.h"

namespace {

// This rests on the order of Timer: whatever needs the network must stand before Sparrow.
bool lacksNetwork(Timer timer) { return timer < Timer::Sparrow && !online(); }

Text* firstText(const Object& object) {
    if (Text* own = object.component<Text>()) return own;
    for (auto& child : object.children())
        if (Text* found = firstText(*child)) return found;
    return nullptr;
}

}  // namespace

int secondsLeft(Timer timer) { return saved().PlayTimedata.*cooldownOf(timer).left; }
void startTimer(Timer timer) { startTimer(timer, cooldownOf(timer).length); }
void startTimer(Timer timer, int seconds) { change(saved().PlayTimedata).*cooldownOf(timer).left = seconds; }

Refusal whyNotYet(Timer timer) {
    // The network comes first, so offline even a timer that has run out is refused.
    if (lacksNetwork(timer)) return T::S(274);  // “No internet right now.”
    // “Ready in {0} min {1} s.”
    if (const int left = secondsLeft(timer); left > 0) return format(T::S(317), left / 60, left % 60);
    return {};
}

// Minutes don't turn into hours: 3900 seconds are 65:00.
std::string FormatTime(int seconds) { return format("{0:D2}:{1:D2}", seconds / 60, seconds % 60); }

void Countdown::created() { label = firstText(object()); }

void Countdown::follow(Timer followed, std::function<void()> taken) {
    timer = followed;
    if (taken)
        object().get<Tappable>().onTap = [followed, taken] {
            // The timer is asked at the tap, not when following begins, so the answer fits that
            // moment.
            if (!refused(whyNotYet(followed))) taken();
        };
    if (object().shown()) refresh();
}

void Countdown::setReadyText(std::string key) {
    readyText = std::move(key);
    if (object().shown()) refresh();
}

// The network comes and goes without a word, so it is asked once a second.
void Countdown::tick() {
    // The first test catches a new second or a restarted timer without waiting for the next full
    // second.
    if (timer && (secondsLeft(*timer) != shownSeconds || scene().clock.real() >= shownAt + 1)) refresh();
}

void Countdown::refresh() {
    if (!timer) return;
    shownSeconds = secondsLeft(*timer);
    shownAt = scene().clock.real();
    const bool offline = lacksNetwork(*timer), waits = shownSeconds > 0;
    label->set(offline ? T::W(269) : waits ? FormatTime(shownSeconds) : T::byKey(readyText));  // “Offline”
    object().get<Box>().wear("off", offline || waits);
}
