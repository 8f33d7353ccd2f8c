#include "phone/PhoneDummy.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Lifted.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "phone/PhoneControll.h"
#include "ui/scenes/ScreenFade.h"

namespace {

// In the order of Call
constexpr struct {
    // The number of the Call is the index here, so a new Call needs a row at the same place.
    const char* colour;
    int emblem;
    bool veil;
} callers[]{
    {"dandelion-pale", Emblem::Letter, false},  {"dandelion-pale", Emblem::Money, true},
    {"dandelion-pale", Emblem::RentBill, true}, {"dandelion-pale", Emblem::TuitionBill, true},
    {"hygiene", Emblem::ReportCard, true},      {"coral", Emblem::ShareChart, true},
};

// Runs until it is stopped from outside, which can happen in the middle of a swing. Upright then
// sets the phone straight as the routine's locals are destroyed, and looks first whether the phone
// still exists.
Routine shake(Ref<Object> phone) {
    struct Upright {
        Ref<Object> phone;
        ~Upright() {
            if (phone) phone->setRotation(0);
        }
    } atLast{phone};
    // One buzz is 0.6 s at 10 swings a second, so six full swings of up to 7 degrees to each side,
    // followed by half a second of rest.
    constexpr double buzz = 0.6, pause = 0.5, swingsPerSecond = 10, degrees = 7;
    for (;;) {
        for (double time = 0; time < buzz; time += Clock::tick) {
            phone->setRotation(static_cast<float>(degrees * std::sin(time * swingsPerSecond * 2 * M_PI)));
            co_await nextTick();
        }
        phone->setRotation(0);
        co_await realSeconds(pause);
    }
}

}  // namespace

void PhoneDummy::created() {
    Binder b(*this, layer("hud"));
    b("Img_PhoneBG", Img_PhoneBG);
    b("Img_PhoneIcon", Img_PhoneIcon);
    b("icon_MessageCountOut", icon_MessageCountOut);
}

void PhoneDummy::PhoneDummyIconImageSetting(Call call) {
    const auto& [colour, emblem, veil] = callers[static_cast<int>(call)];
    standIn(colour);
    Img_PhoneIcon->show("HouseIconSprite", emblem);
    Img_PhoneIcon->object().show();
    sfx(Sfx::Ping);
    // Started after standIn(), whose hangUp() would stop it again.
    shaking = start(shake(hub().UI_Bot_PhoneDummy));
    if (!veil) return;
    hub().Panel_Black->showVeil("Transparent_Purple");
    // Set only when there is a veil, and hangUp() goes by this to know whether it has one to take
    // down.
    lifted = lift(*hub().UI_Bot_PhoneDummy);
}

void PhoneDummy::showAsleep() {
    standIn("#2E2622");
    Img_PhoneIcon->object().hide();
}

void PhoneDummy::standIn(const char* colour) {
    hangUp();
    Img_PhoneBG->set("plate", colour);
    hub().UI_Bot_Phone->hide();
    for (auto& part : {hub().UI_Bot_All, hub().UI_Bot_PhonePivot, hub().UI_Bot_PhoneDummy}) part->show();
}

void PhoneDummy::hangUp() {
    shaking.stop();
    hub().UI_Bot_PhoneDummy->hide();
    hub().UI_Bot_Phone->show();
    // Calls without a veil and the sleeping phone lift nothing, so Panel_Black is left alone for
    // them.
    if (!lifted) return;
    lifted->destroy();
    hub().Panel_Black->hideVeil();
}

void PhoneDummy::nudge() {
    // The old shake ends first, so that two don't turn the phone against each other.
    shaking.stop();
    shaking = start(shake(hub().UI_Bot_Phone));
}

void PhoneDummy::showDot(bool somethingWaits) { icon_MessageCountOut->setShown(somethingWaits); }
