#include "life/clock/Reminders.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/platform/Device.h"
#include "engine/platform/WallClock.h"
#include "life/clock/Timers.h"

using namespace std::chrono;

namespace {

void remind(local_seconds time, std::string title, int sentence) {
    device().schedule({std::move(title), "🐤 : " + T::S(sentence), time});
}

}  // namespace

// It is the device that rings, so its own clock counts.
void scheduleReminders() {
    device().cancelNotifications();
    const local_seconds now = wallClock().local(), today = floor<days>(now);

    if (const int missing = mostHearts - saved().PlayTimedata.SpecUpHeart; missing > 0)
        remind(now + 1s * missing * secondsForHeart, T::S(427) + " ❤️❤️❤️",  // “Your hearts are waiting!”
               428);  // “Time to learn something new! Come and use them.”
    if (const local_seconds evening = today + 21h; !saved().Questdata.Save_AllQ_Fin)
        remind(evening > now ? evening : evening + days(1), T::S(429),  // “Today's quests are still open”
               430);                                // “Finish them today and the big prize is yours!”
    remind(today + days(3) + 22h, T::S(431),        // “Where have you been?”
           432);                                    // “I watered your plants. Twice. Please come home!”
    remind(today + days(7) + 22h, T::S(433), 434);  // “The town misses you!” “I've been sitting at the door all week!”
}
