/*
 * Runs the figures of a crowd: how they look, walk, and hand over their star or gem. shown sets a
 * figure up as a walker, a friend or a stranger; offerStar opens each new hour, and a tap or
 * Btn_ClickStar ends in handOver, which credits the running work. In March a figure can also be
 * woken, which counts for the event.
 */
#include "npc/DummyControll.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "economy/MoneyControll.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Tween.h"
#include "engine/world/Collider.h"
#include "engine/world/Sprite.h"
#include "engine/world/Tappable.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Things.h"
#include "life/Buffs.h"
#include "life/Calendar.h"
#include "life/work/TimedWork.h"
#include "npc/TownLooks.h"

namespace {

Look anyLook(DummyControll::Generation generation) {
    using enum DummyControll::Generation;
    const bool girl = dice().chance(0.5f);
    if (generation == Builder) return {36, 27, 25};
    if (generation == Mascot) return {36, 114, 25};
    if (generation == Pupil) return girl ? Look{33, 24} : Look{29, 23};
    return passerByLook();
}

void tint(Object& object, float opacity) {
    // 0.5 becomes 127. Children are visited even where the object itself has no sprite.
    if (auto* sprite = object.component<Sprite>()) sprite->tint.a = static_cast<std::uint8_t>(255 * opacity);
    for (auto& child : object.children()) tint(*child, opacity);
}

}  // namespace

// Goes by the month in which the last work began, so it doesn't change in the middle of a shift.
bool DummyControll::drowsyMonth() { return TimedWork::realMonth == Month::March; }

void DummyControll::bind(Binder& b) {
    PersonFigure::bind(b);
    b("Obj_ClickEmotion", Obj_ClickEmotion);
    b("Img_Star", Img_Star);
    object().add<Collider>().trigger = true;
    object().add<Tappable>().onTap = [this] { tapped(); };
}

void DummyControll::shown() {
    if (!_StopNPC) {
        object().setWorldPosition(startPos.middle());
        // A fade may have left it transparent.
        tint(object(), 1);
    } else if (NPCNum) {
        // Friends keep their resting pose even in March.
        AnimSetting(resting);
        NPCSetting();
    } else {
        StarCilck = false;
        DummyFirstSetting();
    }
    if (_Automove) start(AutoMovingPath());
}

void DummyControll::DummyFirstSetting() {
    MaskOff();
    StarDropSetting();
    AnimSetting(drowsyMonth() ? Stance::Dozes : resting);
    wear(anyLook(generation));
}

// Works on what is worn, so the look must be put on first. A new look takes the uniform off again.
void DummyControll::CostumeSetting_Alba(int job) { wear(inUniform(worn(), job)); }

void DummyControll::NPCSetting() { wear(friendLook(NPCNum.value())); }

// Gems are twice as likely towards the end of the real month.
void DummyControll::StarDropSetting() {
    // One in 50 from the fourth week on, one in 100 before.
    gem = dice().below(Calendar::GetWeekOfMonth(realDate()) >= 4 ? 50 : 100) == 0;
    Img_Star->show("IconSprite", gem ? Icon::Gem : Icon::Star);
}

void DummyControll::offerStar() {
    // The gem is not drawn again here, so from the second hour on a standing figure has a plain
    // star.
    StarCilck = EventCilck = false;
    Obj_ClickEmotion->show();
}

void DummyControll::tapped() {
    // Comes before the other checks, so a figure can be woken even when it has no star to give.
    if (drowsyMonth() && !EventCilck) wakeUp();
    if (!_StopNPC || StarCilck || !TimedWork::running()) return;
    sfx(Sfx::Click);
    handOver();
}

void DummyControll::Btn_ClickStar() {
    if (StarCilck) return;
    if (drowsyMonth()) wakeUp();
    handOver();
}

void DummyControll::wakeUp() {
    EventCilck = true;
    ++change(saved().Questdata).Event_CreatrueEx_3;
    AnimSetting(Stance::Busy);
    setFace(Face::Surprised);
    fly(Flight::Found, Icon::Wave, *Obj_ClickEmotion, *hub().PosStar);
}

void DummyControll::handOver() {
    // Set first, so that further taps in this hour give nothing.
    StarCilck = true;
    // Clears the gem as it is read, so it is given once.
    if (std::exchange(gem, false)) {
        giveGems(1, object(), 1);
        Img_Star->show("IconSprite", Icon::Star);
    } else {
        // Without running work the star still flies, but is not counted.
        if (TimedWork* work = TimedWork::running()) work->earnStar();
        fly(Flight::Found, Icon::Star, *Obj_ClickEmotion, *hub().PosStar);
    }
    Obj_ClickEmotion->hide();
}

Routine DummyControll::MovePath(Cell target) {
    stand();
    // A pet bonus of 0.5 gives 4.53.
    walker->speed = 3.03f + 3 * Buffs::Buff_Pet_albaSpeed();
    // A walk that fails ends here, so the figure is not hidden halfway.
    if (!co_await walker->walk(findPath(walker->cell(), target, animalWays))) co_return;
    stand();
    // Walkers vanish at their target, unless they stroll or are told to stay.
    if (!_Automove && !_NoDisapear) object().hide();
}

// A target that can't be reached is given up after the same rest as one that was.
Routine DummyControll::AutoMovingPath() {
    for (;;) {
        co_await MovePath({dice().between(-4, 2), dice().between(-1, 2)});
        co_await seconds(5);
    }
}

Routine DummyControll::FadeOutRoutine() {
    co_await tween(object()).number(1, 0, 1, [this](float opacity) { tint(object(), opacity); });
    object().hide();
}
