/*
 * Keeps a street concert going and turns it into progress. open() sets the scene and starts two
 * loops side by side: TimeIncrease counts a second for the current pitch and wears down three
 * needs, while ObjClick2Routine keeps putting up icons whose taps end in applaud(). Time, music
 * points, hobbies and needs go straight into the saved data, so nothing has to be collected when
 * the concert ends. The time loop ends itself when a need is used up; the icon loop has no end of
 * its own.
 */
#include "university/clubs/BuskingManager.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Text.h"
#include "engine/world/Sprite.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/Counting.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "hub/hud/WeaponItemSetting.h"
#include "life/Skills.h"
#include "university/TapIcons.h"
#include "university/clubs/ClubQuest.h"
#include "world/player/isPlayerState.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

constexpr struct {
    float StatData::* need;
    // These are amounts for one call of drainNeeds(). They are rates per second only because
    // TimeIncrease() calls it once a second.
    float perSecond;
} efforts[]{{&StatData::isEnergy, 10}, {&StatData::St_isHungry, 2}, {&StatData::St_isClean, 2}};

// What is tapped trains a hobby, or brings music points.
constexpr struct {
    int emblem, word, icon;
    std::optional<int> hobby;
} applause[]{
    {10, 401, Icon::Videos, Skill::Videos}, {66, 604, Icon::MusicNotes, {}}, {12, 402, Icon::Photos, Skill::Photos}};

void drainNeeds() {
    StatData& needs = change(saved().StatData);
    // Stops at zero, so a need never goes negative: an energy of 25 becomes 15, then 5, then 0,
    // and that 0 is what IsBuskingStopCondition() looks for.
    for (const auto& [need, perSecond] : efforts) needs.*need = std::max(needs.*need - perSecond, 0.f);
    sfx(Sfx::Pling);
    hub().needs->EnergySetting();
    hub().needs->isStateBarSetting();
}

// Each further guitar makes the one that is played a little better.
void payTip(Object& from) {
    constexpr int countedUpTo = 10'000'000;
    const int tip = 10'000 + 100 * itemCount(Item::Guitar);
    // The limit is tested before the tip is added, so the count can end up one tip above it. After
    // that it stands still, while the money is still paid. With three guitars a tip is 10,300.
    if (ClubData& club = saved().ClubData; club.Done <= countedUpTo) change(club).Done += tip;
    giveMoney(tip, from);
    bubble(Bubble::Outdoors, Icon::Money, T::W(603) + " +" + moneyText(tip));  // “Tip”
}

// Started on the icon itself, once for each. With a new icon every 0.35 seconds and three seconds
// of life, eight or nine untapped ones can be up together.
Routine linger(Ref<Object> icon) {
    co_await seconds(3);
    icon->hide();
}

}  // namespace

bool BuskingManager::IsBuskingStopCondition() {
    // One need at zero is enough, however full the others are.
    return std::ranges::any_of(efforts, [](const auto& effort) { return saved().StatData.*effort.need <= 0; });
}

void BuskingManager::bind(Binder& b) {
    b("trs_panel", trs_panel);
    b("Pitch", pitch);
    b("text_music", text_music);
    b("TrsObjClick2", TrsObjClick2);
    b("ClubQuest", quest);
    b("trs_panel1", [this] {
        sfx(Sfx::Click);
        quest->object().show();
    });
}

void BuskingManager::open() {
    constexpr int guitarCase = 3;
    Object& prop = *hub().Player_isMe->Img_tube;
    prop.get<Sprite>().show("MapSprite", guitarCase);
    prop.show();
    music(Music::Adventure);
    for (auto& panel : trs_panel) panel->setShown(saved().Characterdata.Club == Club::Busking);
    quest->object().hide();
    // Must be settled before TimeIncrease() starts, whose first pass counts for this pitch without
    // waiting.
    Use = pitchAt(hub().MM->NowPlace_->Num_Room).value_or(Use);
    object().show();
    start(ObjClick2Routine());
    start(TimeIncrease());
}

void BuskingManager::close() {
    object().hide();
    music(Music::Stroll);
}

Routine BuskingManager::TimeIncrease() {
    for (;;) {
        // Counting and draining come before the check, so a concert begun with a need at zero
        // still gets this one second.
        ++change(saved().ClubData).EX.at(Use);
        drainNeeds();
        pitch->show(Use);
        text_music->set(wholeNumber(saved().ClubData.Music));
        if (IsBuskingStopCondition()) break;
        co_await seconds(1);
    }
    refuse(T::S(1172));  // “Too worn out to play. Eat, wash, rest!”
    // Ends the concert by way of the item bar, which also started it, and not by calling close()
    // here.
    hub()._weaponList->BtnItem(Item::Guitar);
}

Routine BuskingManager::ObjClick2Routine() {
    for (;;) {
        co_await seconds(0.35);
        const int kind = dice().below(std::ssize(applause));
        // The kind is captured by value, because the tap comes long after this pass of the loop
        // has moved on.
        const auto tapped = [this, kind](Object& icon) { applaud(kind, icon); };
        // No icon may come back from put(); this round then passes without one, and the loop goes
        // on.
        if (Object* icon = TrsObjClick2->put(applause[kind].emblem, {dice().real(-1, 1), dice().real(-1, 1)}, tapped))
            icon->start(linger(*icon));
    }
}

void BuskingManager::applaud(int kind, Object& icon) {
    // One point, or two while PlusDo is 1, as it is for members of the Screen Club.
    const int gain = saved().Characterdata.PlusDo + 1;
    sfx(Sfx::Click);
    if (const auto hobby = applause[kind].hobby) {
        skillPoints(*hobby) += gain;
        // The points were changed through skillPoints() and not through change(), so they are
        // saved by hand here.
        save(saved().Skilldata);
    } else {
        text_music->set(wholeNumber(change(saved().ClubData).Music += gain));
    }
    bubble(Bubble::Outdoors, applause[kind].icon, format("{0} +{1}", T::W(applause[kind].word), gain));
    // Drawn afresh for each tap, whatever its kind: one in ten on average brings a tip.
    if (dice().below(10) == 0) payTip(icon);
}
