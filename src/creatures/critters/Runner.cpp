#include "creatures/critters/Runner.h"

#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/ToCatch.h"
#include "hub/ControllCenter.h"
#include "hub/floor/OpenWindow.h"
#include "hub/floor/Places.h"
#include "ui/effects/AudioControll.h"
#include "ui/scenes/CStringAni.h"
#include "ui/scenes/ScreenFade.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/HouseShell.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/Zones.h"

namespace {

// In a shop's small room it would run over everybody, in a cave through the rock.
bool hasRoomToRun() {
    const PlaceId place = hub().MM->NowPlace_->Num_Room;
    return !isInRoom() && (place < PlaceId::MushlingCave || place > PlaceId::ZombieCave);
}

// The main buttons or the way home are there, and nothing asks for the player's attention.
bool isFreeToPlay() {
    return hub().UI_Bot_Right->shown() && !OpenWindow::any() && !hub().CString_->talking() &&
           !hub().Panel_Black->keepsTapsOff() && hasRoomToRun();
}

}  // namespace

void Runner::bind(Binder& b) {
    b("Btn_coc", figure, &Runner::Btn_coc);
    b("_img", _img);
    figure->object().add<ToCatch>();
}

void Runner::keepRunning(Habit next) {
    StopSetting();
    habit = std::move(next);
    start(MoveAndReturn());
}

void Runner::StopSetting() {
    object().stopRoutines();
    stopTweens(figure->object());
    figure->object().hide();
}

Routine Runner::MoveAndReturn() {
    while (true) {
        figure->object().hide();
        co_await realSeconds(habit.minWaitTime);
        co_await realSeconds(dice().real(0, habit.maxWaitTime - habit.minWaitTime));
        co_await until([this] { return track().has_value(); });
        co_await cross(*track());
    }
}

std::optional<Runner::Track> Runner::track() const {
    constexpr float buttons = 130;
    if (!isFreeToPlay()) return {};
    const float edge = canvas().frame().size().y / 2 - buttons;
    return habit.fromAbove ? Track{&layer("hud"), -edge, edge} : onTheGround(edge);
}

// On the floor on which the player is, before the furniture along its wall, or outside on the player's way
Runner::Track Runner::onTheGround(float edge) {
    constexpr float onItsFeet = 12;
    const Vec2 feet = hub().Player_isMe->object().worldPosition();
    const auto storey = HouseShell::storeyAt(feet);
    const float front = storey ? storey->front : feet.y - 1, back = storey ? storey->back : feet.y + 1;
    Object& screen = layer("hud");
    const auto at = [&](float y) { return std::clamp(screen.toWorld().undo({0, y}).y + onItsFeet, -edge, edge); };
    return {&screen, at(front), at((front + back) / 2)};
}

// From right to left
Routine Runner::cross(Track ground) {
    constexpr float offScreen = 25;
    object().moveInto(*ground.layer);
    object().toBack();
    const float edge = canvas().frame().size().x / 2 + offScreen;
    const Vec2 from{edge, dice().real(ground.lowest, ground.highest)},
        to{-edge, dice().real(ground.lowest, ground.highest)}, way = to - from;
    _img->object().setRotation(habit.fromAbove ? std::atan2(-way.x, way.y) * 180 / std::numbers::pi_v<float> : 0);
    figure->opacity = 1;
    figure->object().show();
    figure->object().setPosition(from);
    canClick = true;

    const Tween run = tween(figure->object()).position(to, way.length() / habit.speed).inRealTime();
    const auto isFree = [&, this] {
        const auto now = track();
        return now && now->layer == ground.layer;
    };
    for (int frame = 1; run.running() && isFree(); frame = 1 - frame) {
        _img->show(habit.frames, frame);
        co_await realSeconds(0.1);
    }
    stopTweens(figure->object());
}

void Runner::Btn_coc() {
    if (!std::exchange(canClick, false)) return;
    object().stopRoutines();
    stopTweens(figure->object());
    start(fade());
    hub()._audio->BotUISetting(Sfx::Sting);
    caught(figure->object());
}

Routine Runner::fade() {
    co_await tween(figure->object()).opacity(0, 1).inRealTime();
    co_await MoveAndReturn();
}
