/*
 * Shows the time left until midnight or the end of the month, and asks the quest window for new
 * quests when it has run out. follow sets the span and begin starts the routine countTo, which
 * writes the text once a second. At zero the routine calls Quest_TimeCheck, which leads back to
 * begin for the next span.
 */
#include "quests/QuestCountdown.h"

#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "quests/QuestControll.h"

using std::chrono::days, std::chrono::floor;

void QuestCountdown::bind(Binder& b) { b("countdownText", countdownText); }

// While hidden it only remembers the span; shown starts the count later.
void QuestCountdown::follow(Span next) {
    span = next;
    if (object().shown()) begin();
}

void QuestCountdown::begin() {
    // Without this an earlier countTo would go on and write its own time into the same text.
    object().stopRoutines();
    object().get<Box>().wear("monthly", span == Span::Month);
    if (!online()) return countdownText->set(T::W(269));  // “Offline”
    // Adding a month to a year and month carries over the year: any day in December leads to 1
    // January of the next year.
    const auto nextMonth = realDate().year() / realDate().month() + std::chrono::months(1);
    start(countTo(span == Span::Month ? std::chrono::local_days(nextMonth / 1) : floor<days>(realTime()) + days(1)));
}

Routine QuestCountdown::countTo(RealTime end) {
    // The rest is taken from the clock in each round and not counted down, so late wake-ups do not
    // add up.
    for (auto left = end - realTime(); left.count() > 0; left = end - realTime()) {
        // Whole days are cut off here and put in front for the month only: 2 days and 3 hours give
        // 03:00:00, with 2 before it.
        const std::chrono::hh_mm_ss time(left % days(1));
        std::string text =
            format("{0:D2}:{1:D2}:{2:D2}", time.hours().count(), time.minutes().count(), time.seconds().count());
        if (span == Span::Month) text = format("{0}{1} {2}", floor<days>(left).count(), T::W(4), text);  // “d”
        countdownText->set(std::move(text));
        co_await seconds(1);
    }
    tell(T::S(288));  // “Time's up! Your quests have been renewed.”
    // Must stay last: this call reaches begin, which stops the routines of this object, this one
    // among them.
    if (hub().Quest_) hub().Quest_->Quest_TimeCheck();
}
