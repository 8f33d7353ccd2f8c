#pragma once

// Words to the player, outside of talks

#include <optional>
#include <string>

#include "hub/floor/Things.h"
#include "hub/floor/Windows.h"

// Toasts slide in and are gone after two seconds.
void toast(std::string text, int emblem = Emblem::Done);
void toastSilently(std::string text, int emblem = Emblem::Done);
void refuse(std::string why);  // with the warning sign and its knock

// Why something can't be done now, or nothing when it can. One rule serves the button and the deed:
//     Refusal whyNotWork(int job);
//     if (refused(whyNotWork(job))) return;
using Refusal = std::optional<std::string>;
[[nodiscard]] bool refused(const Refusal& why);  // and the player hears why
[[nodiscard]] bool told(const Refusal& why);     // the same in a notice, which waits for a tap

// The notice dialog waits for a tap.
void tell(std::string text);    // a plain message
void inform(std::string text);  // the same without a sound, for explanations
void notice(Notice code, std::string text);

// Bubbles pass by without an answer.
enum class Bubble {
    AtHome,  // if the player likes small talk
    AtWork,
    Outdoors,
    Bird,
};
void bubble(Bubble where, int icon, std::string text);
void birdSays(std::string text);
