/*
 * Shows one cast on the screen and settles how it ends. open makes a new Cast and starts the
 * routine fish, which throws the hook, waits while tick advances the cast, and then plays the
 * catch or the escape. The steering flag divides the work: while it is off, the cast stands still
 * and presses are ignored, so the routine can move hook and fish by itself. giveUp and the end of
 * fish both leave through _Exit.
 */
#include "farm/fishing/FishingManager.h"

#include <numbers>

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/OnPress.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Bag.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "world/player/GameManager.h"
#include "world/player/isPlayerState.h"

namespace {

// Heights, from the middle of the water
constexpr float hookDepth = 6, fishDepth = -8, overTheWater = 150;

float outQuart(float t) { return 1 - std::pow(1 - t, 4.f); }

// Lets a tween of a plain number drive a rotation.
auto turn(Object& thing) {
    return [thing = Ref(thing)](float degrees) { thing->setRotation(degrees); };
}

}  // namespace

void FishingManager::bind(Binder& b) {
    b("Trs_Fish", Trs_Fish);
    b("Trs_Player", Trs_Player);
    b("FishStick", FishStick);
    b("RodTip", rodTip);
    b("Line", line);
    b("Reach", reach);
    b("Clock", clock);
    b("Img_Progress", Img_Progress);
    b("TimeBar", timeBar);
    b("text_Progress", text_Progress);
    b("text_Time", text_Time);
    b("text_RodBonus", text_RodBonus);
    // Must stay the first of the controls, because fish reaches it through controls.front().
    b("_Exit", controls.emplace_back(), &FishingManager::giveUp);
    // The water steers like the buttons but is not among the controls, so steer has to check the
    // flag itself.
    for (const auto& [name, way] : {std::pair{"Btn_Left", -1}, {"Btn_Right", 1}, {"WaterLeft", -1}, {"WaterRight", 1}})
        object().find(name)->add<OnPress>([this, way] { steer(way); });
    for (const char* name : {"Btn_Left", "Btn_Right"}) b(name, controls.emplace_back(), [] {});  // so that they sink in
}

void FishingManager::open() {
    hub().Player_isMe->MyMode = isPlayerState::Outdoors;
    GameManager::GM_->StopCor();
    hub().Player_isMe->AnimSetting(Stance::Wields);
    const int rods = itemCount(Item::FishingRod);
    cast.emplace(Cast::PickFish(), Cast::rodBonus(rods));
    text_RodBonus->set(format("{0} ★{1:n0}\n{2} {3:F1}%", TextSetting::Txt_Item_Lang.at(Item::FishingRod), rods,
                              T::W(2000), cast->progress * 100));  // “Start bonus”

    // The last cast may have left the fish turned head up or the rod in mid-wiggle.
    for (const auto& moved : {Trs_Fish, Trs_Player, FishStick}) {
        stopTweens(*moved);
        moved->setRotation(0);
    }
    Trs_Fish->get<Image>().show("Fish", cast->FishUid);
    Trs_Fish->get<Box>().wear("shadow");
    Trs_Fish->show();
    object().show();
    OpenWindow::hold(object(), BackKey::Fishing);
    start(fish());
}

// What became of it is saved before it is shown.
Routine FishingManager::fish() {
    allowSteering(false);
    showCast();
    co_await Cor_ThrowFishingWeight();
    allowSteering(true);
    co_await until([this] { return cast->outcome != Cast::Outcome::Open; });
    allowSteering(false);
    revealFish();
    if (cast->outcome == Cast::Outcome::Caught) {
        credit({Reward::fish(cast->FishUid)});
        co_await Cor_FishingSuccess();
        showRewards();
    } else {
        ++change(saved().Recipedata).Fishing;
        // allowSteering has just turned the exit off. After an escape it is turned on again, so
        // that giveUp can cut the animation short.
        controls.front()->enable(true);
        co_await Cor_FishingFail();
        toastSilently(fill(T::S(1183), {{"fish", T::Fish(cast->FishUid)}}), Emblem::Warning);  // “{fish} got away...”
    }
    _Exit();
}

void FishingManager::tick() {
    if (steering) {
        // Advancing first lets the picture show the step just made. The line is drawn even when
        // steering is off, since the animations move the hook too.
        cast->advance(static_cast<float>(scene().clock.delta()));
        showCast();
    }
    showLine();
}

void FishingManager::allowSteering(bool on) {
    steering = on;
    for (const auto& control : controls) control->enable(on);
    reach->object().setShown(on);
}

void FishingManager::steer(int way) {
    if (!steering) return;
    cast->steer(way);
    sfx(Sfx::Click);
    wiggleRod(-10.f * static_cast<float>(way));
}

void FishingManager::wiggleRod(float tilt) {
    // The second swing is weaker: a tilt of -10 goes to -10, 0, -5.5 and back to 0. A new press
    // stops the old wiggle first, or both would turn the rod at once.
    const float again = tilt * 0.55f;
    const auto rod = turn(*FishStick);
    stopTweens(*FishStick);
    Tween wiggle = tween(*FishStick);
    wiggle.number(0, tilt, 0.07, rod, Ease::outCubic).then().number(tilt, 0, 0.07, rod, Ease::smoothStep).then();
    wiggle.number(0, again, 0.05, rod, Ease::outCubic).then().number(again, 0, 0.06, rod, Ease::smoothStep);
}

// The hook is at its new place at once; its picture hurries after it.
void FishingManager::showCast() {
    constexpr float bob = 3, bobSpeed = 3.7f, hurry = 0.45f, shore = 122;
    // While steering, each call covers 0.45 of the way left: a jump from 0 to 40 is seen at 18,
    // then at 27.9.
    const float seen = steering ? std::lerp(Trs_Player->position().x, cast->hookX, hurry) : cast->hookX;
    Trs_Player->setPosition({seen, hookDepth + bob * std::sin((Cast::MaxFishingTime - cast->timeLeft) * bobSpeed)});
    Trs_Fish->setPosition({cast->fishX, fishDepth});
    Trs_Fish->setScale({static_cast<float>(-cast->fishMoveDir), 1});
    // The reach is cut off at the shores: with the hook seen at 100 it runs from 55 to 122, so it
    // is 67 wide with its middle at 88.5. It follows the picture, while inReach goes by the true
    // hook.
    const float left = std::max(seen - Cast::CatchDistance, -shore),
                right = std::min(seen + Cast::CatchDistance, shore);
    reach->set("w", std::to_string(right - left));
    reach->object().setPosition({(left + right) / 2, 0});
    reach->wear("biting", cast->inReach());
    showGauges();
}

void FishingManager::showGauges() {
    constexpr float soonOver = 4;
    Img_Progress->part = cast->progress;
    text_Progress->set(format("{0:F0}%", cast->progress * 100));
    timeBar->part = cast->timeLeft / Cast::MaxFishingTime;
    // Rounded up, so 0 appears only when the time is over.
    text_Time->set(format("{0}", std::ceil(cast->timeLeft)));
    clock->wear("low", cast->timeLeft <= soonOver);
}

// From the tip of the rod to the hook
void FishingManager::showLine() {
    constexpr float eye = 13;  // over the middle of the hook
    // The tip is brought into the space of the line's parent, so that it can be compared with the
    // hook. The line is then centred between the two, stretched and turned: a distance of 50 with
    // a box 100 wide gives a scale of 0.5.
    const Vec2 tip = line->parent()->toWorld().undo(rodTip->worldPosition());
    const Vec2 way = Trs_Player->position() + Vec2{0, eye} - tip;
    line->setPosition(tip + way / 2);
    line->setScale({way.length() / line->get<Box>().size().x, 1});
    line->setRotation(std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>);
}

void FishingManager::revealFish() { Trs_Fish->get<Box>().wear("shadow", false); }

Routine FishingManager::Cor_ThrowFishingWeight() {
    sfx(Sfx::Pop);
    // From here it dives to -6, springs up to 11 and settles at 6. The bobbing in showCast starts
    // from that height, as its sine is 0 while no time has passed.
    Trs_Player->setPosition({0, overTheWater});
    Tween drop = tween(*Trs_Player);
    drop.y(hookDepth - 12, 0.38, outQuart).then().y(hookDepth + 5, 0.13, Ease::outCubic).then();
    co_await drop.y(hookDepth, 0.12, Ease::smoothStep);
}

// It dives, takes the hook, pulls once, and is out of the water.
Routine FishingManager::Cor_FishingSuccess() {
    constexpr Vec2 onTheHook{0, -26};
    const Vec2 hook = Trs_Player->position();
    // showCast mirrors the fish by its direction, so the turn must change sign with it for the
    // head to point up both ways.
    const float headUp = 90.f * static_cast<float>(cast->fishMoveDir);
    // Fish and hook share one time and curve, so the fish stays 26 below the hook all the way.
    const auto pullTo = [&](float height, double time, Ease::Curve ease) {
        tween(*Trs_Fish).y(height + onTheHook.y, time, ease);
        return tween(*Trs_Player).y(height, time, ease);
    };
    Tween bite = tween(*Trs_Fish);
    bite.y(fishDepth - 11, 0.14, Ease::smoothStep).then().position(hook + onTheHook, 0.17, Ease::outCubic);
    co_await bite.number(0, headUp, 0.17, turn(*Trs_Fish), Ease::outCubic);
    sfx(Sfx::Pop);
    co_await pullTo(hook.y - 14, 0.18, Ease::inCubic);
    co_await seconds(0.07);
    sfx(Sfx::Fanfare);
    co_await pullTo(overTheWater, 0.38, outQuart);
    co_await seconds(0.08);
}

// It shows itself with a somersault.
Routine FishingManager::Cor_FishingFail() {
    const float headUp = 90.f * static_cast<float>(cast->fishMoveDir);
    Tween dive = tween(*Trs_Fish).inRealTime();
    dive.y(fishDepth - 11, 0.3, Ease::smoothStep);
    co_await dive.number(0, headUp, 0.3, turn(*Trs_Fish), Ease::smoothStep);
    sfx(Sfx::SadSlide);
    Tween jump = tween(*Trs_Fish).inRealTime();
    // Up to 92, then down to -30 while it turns by 180, so it goes back in head first.
    jump.y(fishDepth + 100, 0.32, Ease::smoothStep).then().y(fishDepth - 22, 0.18, Ease::inQuad);
    co_await jump.number(headUp, headUp + 180, 0.18, turn(*Trs_Fish), Ease::inQuad);
    Trs_Fish->hide();
    co_await realSeconds(0.12);
}

void FishingManager::giveUp() {
    // Leaving works while steering or after an escape. During the throw and the catch the tap does
    // nothing, so it can't cut off the rewards.
    if (!steering && cast->outcome != Cast::Outcome::Escaped) return;
    sfx(Sfx::Click);
    _Exit();
}

void FishingManager::_Exit() {
    steering = false;
    GameManager::GM_->StopCor();
    object().hide();
}
