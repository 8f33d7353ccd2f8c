#include "creatures/Cockroach.h"

#include "data/save/DataManager.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Draggable.h"
#include "engine/ui/Image.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Cards.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "ui/effects/AudioControll.h"

namespace {

// It is caught when the finger comes down: by the time that is lifted it would be gone.
struct Pounce : Draggable {
    explicit Pounce(std::function<void()> caught) : caught(std::move(caught)) {}
    void touched() override { caught(); }

    std::function<void()> caught;
};

// Of fifty, three carry a ticket and 27 a gem.
void dropSomething(Object& from) {
    constexpr std::pair<RewardKind, int> tickets[]{{RewardKind::CostumeTicket, Emblem::CostumeTicket},
                                                   {RewardKind::PetCostumeTicket, Emblem::PetCostumeTicket},
                                                   {RewardKind::PetTicket, Emblem::PetTicket}};
    constexpr int lots = 50, winning = 30;
    const int drawn = dice().below(lots);
    if (drawn < std::ssize(tickets)) {
        keep(Reward::tickets(tickets[drawn].first));
        fly(Flight::Ticket, tickets[drawn].second, from);
    } else if (drawn < winning) {
        hub().MoneyCont->GetGem(1);
        flyGems(from, 1);
    }
}

}  // namespace

void Cockroach::bind(Binder& b) {
    b("Btn_coc", critter);
    b("_img", _img);
    critter->object().add<Pounce>([this] { Btn_coc(); });
}

void Cockroach::CocStartSetting() {
    StopSetting();
    puppy = saved().Settingdata.Setting_Cockroach;
    start(MoveAndReturn());
}

void Cockroach::StopSetting() {
    object().stopRoutines();
    stopTweens(critter->object());
    critter->object().hide();
}

Routine Cockroach::MoveAndReturn() {
    constexpr float minWaitTime = 50, maxWaitTime = 60;
    while (true) {
        critter->object().hide();
        co_await realSeconds(minWaitTime);
        co_await realSeconds(dice().real(0, maxWaitTime - minWaitTime));
        co_await cross();
    }
}

// From right to left. The cockroach is seen from above, and its head points the way.
Routine Cockroach::cross() {
    constexpr float speed = 120, offScreen = 25;
    const Vec2 edge{canvas().frame().size().x / 2 + offScreen, canvas().frame().size().y / 2 - 40};
    const Vec2 from{edge.x, dice().real(-edge.y, edge.y)}, to{-edge.x, dice().real(-edge.y, edge.y)}, way = to - from;
    _img->object().setRotation(puppy ? 0 : std::atan2(-way.x, way.y) * 180 / 3.14159265f);
    critter->opacity = 1;
    critter->object().show();
    critter->object().setPosition(from);
    canClick = true;

    const Tween run = tween(critter->object()).position(to, way.length() / speed).inRealTime();
    for (int frame = 1; run.running(); frame = 1 - frame) {
        _img->show(puppy ? "Img_dog" : "Img_coc", frame);
        co_await realSeconds(0.1);
    }
}

void Cockroach::Btn_coc() {
    constexpr int cockroachCard = 30, puppyCard = 71, monday = 1;
    if (!std::exchange(canClick, false)) return;
    object().stopRoutines();
    stopTweens(critter->object());
    start(fade());

    hub()._audio->BotUISetting(Sfx::Sting);
    dropSomething(critter->object());
    if (realWeekday() == monday) ++change(saved().Questdata).Event_cockEx;
    award(puppy ? puppyCard : cockroachCard);
    showCards();
}

Routine Cockroach::fade() {
    co_await tween(critter->object()).opacity(0, 1).inRealTime();
    co_await MoveAndReturn();
}
