/*
 * Short ways to speak to the player through the hub's toast, notice dialog and bubbles. refused()
 * and told() take the reason why something can't be done, say it if there is one, and return true
 * in that case, so that the caller can stop. Without a reason they stay quiet and return false.
 */
#include "hub/floor/Telling.h"

#include "hub/ControllCenter.h"
#include "hub/hud/Popups.h"
#include "ui/dialogs/NoticeDialog.h"
#include "ui/dialogs/SimpleNotice.h"

void toast(std::string text, int emblem) { hub().ObjSimpleNotice->SimpleNoticeSetting(std::move(text), emblem, true); }

void toastSilently(std::string text, int emblem) {
    hub().ObjSimpleNotice->SimpleNoticeSetting(std::move(text), emblem, false);
}

void refuse(std::string why) { toast(std::move(why), Emblem::Warning); }

bool refused(const Refusal& why) {
    if (why) refuse(*why);
    return why.has_value();
}

bool told(const Refusal& why) {
    if (why) tell(*why);
    return why.has_value();
}

void tell(std::string text) { notice(Notice::Message, std::move(text)); }
void inform(std::string text) { notice(Notice::Information, std::move(text)); }
void notice(Notice code, std::string text) { hub().notice->NomalNoticeSetting(code, std::move(text)); }

void bubble(Bubble where, int icon, std::string text) { hub().popups->SpawnObject(where, icon, std::move(text)); }
void birdSays(std::string text) { bubble(Bubble::Bird, 0, std::move(text)); }
