#pragma once

// Cooldowns. They are saved, and the real clock counts them down, also for an hour while the game is closed.

#include <functional>
#include <string>

#include "engine/scene/Component.h"
#include "hub/floor/Telling.h"

enum class Timer {
    // Free offers, which need the network
    FreeHeart,
    FreeShift,
    FreeJobGems,
    FreeCostumes,
    FreePetCostumes,
    FreePet,
    FreeItem,
    // The sparrow, and outings
    Sparrow,
    PetMeadow,
    Cave,
    AlienHunt,
};

int secondsLeft(Timer timer);
void startTimer(Timer timer);  // at its full length. Call it in the tick that gives the reward: they are saved together
void startTimer(Timer timer, int seconds);
Refusal whyNotYet(Timer timer);  // no network, or so much longer to wait

std::string FormatTime(int seconds);  // 01:05

// Shows a timer on the first text of a button or a label: "Free", the time left, or "Offline". A button is grey while
// it waits, and tells why when it is tapped.
//     <btn id="Btn_Lock" use="ui/cooldown"/>      or any tag with component="Countdown"
//     b("Btn_Lock", freeItem);
//     freeItem->follow(Timer::FreeItem, [this] { AdsItemReward(); });
class Countdown : public Component {
   public:
    void follow(Timer timer, std::function<void()> taken = nullptr);
    void setReadyText(std::string key);  // "W137" at first

    void created() override;
    void shown() override { refresh(); }
    void tick() override;
    void languageChanged() override { refresh(); }

   private:
    void refresh();

    std::optional<Timer> timer;
    std::string readyText = "W137";  // “Free”
    Ref<class Text> label;
    int shownSeconds = 0;
    double shownAt = 0;
};
