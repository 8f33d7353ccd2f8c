#include "creatures/critters/Runner.h"

#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/OnPress.h"
#include "hub/ControllCenter.h"
#include "ui/effects/AudioControll.h"

// It is caught when the finger comes down: by the time that is lifted it would be gone.
void Runner::bind(Binder& b) {
    b("Btn_coc", figure);
    b("_img", _img);
    figure->object().add<OnPress>([this] { Btn_coc(); });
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
        co_await cross();
    }
}

// From right to left
Routine Runner::cross() {
    constexpr float offScreen = 25;
    const Vec2 edge{canvas().frame().size().x / 2 + offScreen, canvas().frame().size().y / 2 - 40};
    const Vec2 from{edge.x, dice().real(-edge.y, edge.y)}, to{-edge.x, dice().real(-edge.y, edge.y)}, way = to - from;
    _img->object().setRotation(habit.fromAbove ? std::atan2(-way.x, way.y) * 180 / std::numbers::pi_v<float> : 0);
    figure->opacity = 1;
    figure->object().show();
    figure->object().setPosition(from);
    canClick = true;

    const Tween run = tween(figure->object()).position(to, way.length() / habit.speed).inRealTime();
    for (int frame = 1; run.running(); frame = 1 - frame) {
        _img->show(habit.frames, frame);
        co_await realSeconds(0.1);
    }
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
