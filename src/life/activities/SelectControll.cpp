/*
 * Turns the player's arrival at a piece of furniture into an activity or a question. Btn_Select
 * sends the bed to askAboutSleep, and furniture whose need isn't full to StartTimer. That routine
 * opens the bar, runs countDown, waits for the side motion given to meanwhile(), and then books
 * the gain. StartTimerFinish clears the screen on both ways out, whether the routine runs through
 * or is dropped while it waits.
 */
#include "life/activities/SelectControll.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/base/OnExit.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Clock.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "engine/world/Sprite.h"
#include "home/RoomControll.h"
#include "home/furniture/Furniture.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Sounds.h"
#include "hub/floor/Telling.h"
#include "hub/hud/NeedBars.h"
#include "life/Buffs.h"
#include "life/activities/Doing.h"
#include "university/exams/Exams.h"
#include "world/player/GameManager.h"
#include "world/travel/MapManager.h"

namespace {

void askAboutSleep() {
    if (!NeedBars::tired()) return notice(Notice::NotTired, T::S(448));  // “You're wide awake! Sleep comes below...”
    // “It's exam week! Exams first.” “If you sleep now, you'll miss your exams. Sleep anyway?” “Sleep now and wake...”
    notice(Notice::Sleep, hub().exams->due() ? T::S(257) + "\n" + T::S2(1100) : T::S(285));
}

}  // namespace

void SelectControll::bind(Binder& b) {
    b("Icon_Timer", Icon_Timer);
    b("Bar", Bar);
    b("text_bar", text_bar);
    b("Obj_Name", Obj_Name);
}

void SelectControll::Btn_Select(int furniture) {
    if (furniture == Furniture::Bed) return askAboutSleep();
    const Activity* activity = Activity::at(furniture);
    if (activity && !activity->needIsFull()) {
        GameManager::GM_->object().start(StartTimer(activity));
        return;
    }
    // Furniture without an activity goes on from here without a message.
    if (activity) refuse(T::W(319));  // “Already full”
    GameManager::GM_->Statu_MovingSetting();
}

void SelectControll::meanwhile(Routine next) { motion = GameManager::GM_->object().start(std::move(next)); }

Routine SelectControll::StartTimer(const Activity* activity) {
    {
        // Declared first in the block, so it also runs when the routine is destroyed at one of the
        // waits below. What stands after the block is then not reached, and nothing is restored.
        const OnExit close([this] { StartTimerFinish(); });
        hub().UI_Bot_All->hide();
        object().show();
        // The meal must be drawn before the guide hears of the beginning: a draw after that would
        // overwrite a meal changed by a listener.
        if (activity->need == NeedBars::Hungry) meal = drawMeal();
        guide().on(Event::ActivityBegan, activity->kind);
        Obj_Name->set(furnitureName(activity->furniture));
        Icon_Timer->show("IconSprite", activity->begin());
        co_await countDown();
        co_await until([this] { return !motion.running(); });  // the way to the table may be longer than the bar
    }
    GameManager::GM_->StopCor();
    GameManager::GM_->UseReset();
    restore(activity->need, activity->furniture);
    activity->end();
    // A guide that answers true takes over from here, and the usual Statu_MovingSetting is left
    // out.
    if (!guide().on(Event::ActivityEnded, activity->kind)) GameManager::GM_->Statu_MovingSetting();
}

// It reads five seconds and runs faster than that, also while game time stands still.
Routine SelectControll::countDown() {
    constexpr int tenths = 50;
    // The floor of 0.01 keeps the loop moving towards its end even when a buff is strongly
    // negative.
    const double speed = std::max(0.01, 2.5 + Buffs::Buff_Pet_UseSpeed());
    sfx(Sfx::Working);
    // At 12.5 done the text is 3.8 and the bar 0.75. The extra tenth lets 0.0 be seen before the
    // bar closes, and there the bar's part is held at 0.
    for (double done = 0; done < tenths + 1; done += 10 * speed * Clock::tick) {
        const int left = tenths - static_cast<int>(done);
        Bar->part = std::max(0.f, 1 - static_cast<float>(done) / tenths);
        text_bar->set(format("{0:n1}", left / 10.));
        co_await nextTick();
    }
}

void SelectControll::StartTimerFinish() {
    sfx(Sfx::Silence);
    motion.stop();
    object().hide();
    hub().UI_Bot_All->show();
    if (const RoomControll* room = hub().MM->NowRoom_.get())
        for (auto& plate : {room->Sp_Food2, room->Sp_Food3})
            if (plate) plate->object().hide();
}
