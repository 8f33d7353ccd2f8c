/*
 * Ties the round icons of the home screen to what they open, all from one table. created() binds
 * the taps, BuffAppCheck() sets the dots, and errandWaits() asks the same tests for the dot on the
 * phone button. A new icon therefore needs a row here and an object of the same name in the phone.
 */
#include "phone/ShortcutApps.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "data/texts/T.h"
#include "economy/counters/CounterKind.h"
#include "economy/counters/WeeklyLimits.h"
#include "economy/malls/InappSetting.h"
#include "engine/scene/Binder.h"
#include "farm/crafting/FarmCombiner.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Telling.h"
#include "pets/centre/Breeder.h"
#include "pets/centre/Trips.h"
#include "phone/PhoneControll.h"
#include "quests/VillagerRequests.h"

namespace {

bool petIsReady() { return anEggIsDue() || aPetIsBack(); }

// The shop opens once the first flag of the farm's lesson is set; before that the tap tells the
// way to the farm.
void Btn_GoBuffApp_Farm() {
    if (saved().Tutodata.Tuto13_Farm1.front()) openCounter(CounterKind::FarmShop);
    else tell(T::S2(60));  // “Visit the farm first: Skill-Up ▶ Activities ▶ Farm.”
}

void Btn_GoBuffApp_Cooking() {
    openPopup(Popup::Kitchen);
    hub()._farmCom->FarmCombiFirstSetting(false);
}

struct Shortcut {
    const char* icon;
    void (*open)();
    // Null for an icon that has nothing to wait for; both loops over the table test this before
    // calling.
    bool (*waits)() = nullptr;
};
// The lambdas capture nothing, so they turn into plain function pointers and the table can be
// constexpr.
constexpr Shortcut shortcuts[]{
    {"Btn_GoBuffApp_Ticket", [] { openCounter(CounterKind::Lottery); }, [] { return scratchCardsLeft() > 0; }},
    {"Btn_GoBuffApp_Petcenter", [] { openCounter(CounterKind::PetCentre); }, petIsReady},
    {"Btn_GoBuffApp_Univ", [] { openPopup(Popup::QuestBoard); }, HasClaimableInstNpcQuest},
    {"Btn_GoBuffApp_Creture", [] { openCounter(CounterKind::CreatureBox); }, [] { return boxesLeft() > 0; }},
    {"Btn_GoBuffApp_Potion", [] { openPopup(Popup::Brewing); }},
    {"Btn_GoBuffApp_Farm", Btn_GoBuffApp_Farm},
    {"Btn_GoBuffApp_Cooking", Btn_GoBuffApp_Cooking},
};

}  // namespace

void ShortcutApps::created() {
    // The icons lie in the phone's object and not in this one, so hub().PC_ has to be set by now.
    Binder b(*this, hub().PC_->object());
    for (const Shortcut& shortcut : shortcuts) b(shortcut.icon, std::function(shortcut.open));
}

void ShortcutApps::BuffAppCheck() {
    Object& phone = hub().PC_->object();
    // An icon with a waits test must have a child named "Dot", as the result of find() is used at
    // once.
    for (const Shortcut& shortcut : shortcuts)
        if (shortcut.waits) phone.find(shortcut.icon)->find("Dot")->setShown(shortcut.waits());
    // The points have no row in the table, so errandWaits() doesn't count them.
    phone.find("Dot_points")->setShown(InappSetting::pointsWait());
}

bool ShortcutApps::errandWaits() {
    return std::ranges::any_of(shortcuts, [](const Shortcut& one) { return one.waits && one.waits(); });
}
