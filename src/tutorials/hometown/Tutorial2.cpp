/*
 * Lays out the parents' home for the opening and for later visits, and plays the scene in which
 * Mum hands over money. MyhomeFirstSetting works out from the visit, the saved FarmFinish and
 * Firsthome what is shown, and leaves its verdict in allowanceWaits. It has to run before welcome,
 * which plays the scene only if that flag is set.
 */
#include "tutorials/hometown/Tutorial2.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "farm/pickups/CropManager.h"
#include "farm/place/EggHarvest.h"
#include "farm/place/Tutorial1.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "life/Fees.h"
#include "npc/EmtyNPC.h"
#include "tutorials/Script.h"

namespace {

enum MumsPlace { InTheOpening, OnVisits, WithTheAllowance = 3 };

bool mumHelpedOut() {
    const Ref<Tutorial1> farm = hub().MM->_ChickenFarm;
    return farm && farm->eggs->allowance > 0;
}

}  // namespace

// A harvest one short of fullTuition brings 1,000,000, one of exactly fullTuition brings 0. Once
// Firsthome is set the answer is 0 for any harvest; a missing home counts as not yet visited.
int Tutorial2::allowanceAfter(std::int64_t harvest) {
    constexpr int allowance = 1'000'000;
    const Ref<Tutorial2> hometown = hub().MM->_Myhome;
    return harvest < fullTuition && !(hometown && hometown->Firsthome) ? allowance : 0;
}

void Tutorial2::bind(Binder& b) {
    b("_npcMom", _npcMom);
    b("_npcDad", _npcDad);
    b("Obj_myroom", Obj_myroom);
    b("Dog1", Dog1);
    b("Borderline", Borderline);
    b("Borderline_notFinish", Borderline_notFinish);
    b("Food", Food);
    b("cropmanager", cropmanager);
    b("TriggerObj", TriggerObj);
}

void Tutorial2::Tuto2FirstSetting() {
    put(*_npcMom, "MomPos", InTheOpening);
    put(*_npcDad, "DadPos", 0);
    for (auto& later : {Obj_myroom, Dog1, Borderline, Borderline_notFinish}) later->hide();
}

// Whoever came for the holidays stays until the hens are seen to.
void Tutorial2::MyhomeFirstSetting(Visit kind) {
    const bool hensWait = kind == ForTheHolidays && !saved().Characterdata.FarmFinish;
    // The exchange stands last so that a visit by the road, or one while the hens wait, doesn't
    // use up Firsthome. The result is true once, then false.
    const bool backFromTheHens = kind == ForTheHolidays && !hensWait && !std::exchange(Firsthome, true);
    Obj_myroom->show();
    Dog1->setShown(Tutorial1::hasSecondDog());
    Borderline->setShown(!hensWait);
    Borderline_notFinish->setShown(hensWait);
    for (int visit : {ForTheHolidays, ByTheRoad}) TriggerObj[visit]->setShown(visit == kind && !hensWait);
    // On later holiday visits with the hens done, Food stays as it was.
    if (kind == ByTheRoad || hensWait || backFromTheHens) Food->setShown(backFromTheHens);
    if (kind == ByTheRoad) cropmanager->CropManagerSetting();
    birdAppears({0, 2});
    ParentPos();

    for (auto& purse : {hub().UI_Top_All, hub().UI_Top_Right}) purse->setShown(!hensWait);
    hub().UI_Bot_iconTohome->setShown(!hensWait);
    hub().UI_Bot_iconFarm->setShown(hensWait);

    allowanceWaits = backFromTheHens && mumHelpedOut();
    // Has to follow ParentPos, which puts Mum at spot 1 and would undo this move to spot 3.
    if (allowanceWaits) put(*_npcMom, "MomPos", WithTheAllowance);
}

void Tutorial2::welcome() {
    if (std::exchange(allowanceWaits, false)) stage().play(Mom_tutifee());
}

void Tutorial2::ParentPos() {
    const int dadsPlace = dice().below(3);
    put(*_npcMom, "MomPos", OnVisits);
    put(*_npcDad, "DadPos", dadsPlace);
    // Comes after put, which resets the stance to Stands.
    _npcDad->AnimSetting(dadsPlace == 0 ? Stance::Stands : Stance::Busy);
}

void Tutorial2::put(EmtyNPC& parent, const char* spots, int number) {
    parent.object().setWorldPosition(object().get<Place>().spots(spots).at(number));
    parent.AnimSetting(Stance::Stands);
}

Routine Tutorial2::Mom_tutifee() {
    stage().takePlayer();
    co_await say(Voice::Mum, 365,  // “Your father's farm barely pays for its own feed.”
                 366);             // “Here, take this. And not a word to Dad!”
    flyMoney(_npcMom->object());
    sfx(Sfx::Coins);
    co_await toBlack();
    // Mum goes back from spot 3 to spot 1, and Dad's place is drawn again, while the screen is
    // black.
    ParentPos();
    co_await fromBlack();
}
