/*
 * Lets a tappable bird hop around the screen during a shift and pays eggs for taps. A single
 * shared instance is built on first use and reset by comeAndGo, which starts an endless routine
 * that moves the bird every three seconds. A tap pays at once and starts a short exit; the routine
 * brings the bird back at its next hop.
 */
#include "quests/sightings/EventBird.h"

#include "data/save/DataManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Box.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/ToCatch.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Day.h"
#include "hub/floor/Sounds.h"
#include "quests/Quests.h"
#include "quests/events/Weekdays.h"
#include "ui/effects/ObjAni.h"

namespace {

// The counters and the card of the shift, and with it what the player mutters below, stay in sight.
bool isClear(const Object& screen, Vec2 spot) {
    constexpr Vec2 birdAndWords{56, 76};
    for (auto& card : {hub().UI_Top_Left, hub().UI_Top_Right, hub().UI_Bot_AlbaBar}) {
        // Two boxes overlap when their centres are closer than half their summed sizes on both
        // axes. A card of 100 by 40 gives a reach of (100 + 56) / 2 = 78 and (40 + 76) / 2 = 58.
        const Vec2 apart = screen.toWorld().undo(card->worldPosition()) - spot,
                   reach = (card->get<Box>().size() + birdAndWords) / 2;
        if (card->shown() && std::abs(apart.x) < reach.x && std::abs(apart.y) < reach.y) return false;
    }
    return true;
}

}  // namespace

void EventBird::comeAndGo() {
    if (!_eventbird) _eventbird = templates().create("quests/events/bird", layer("hud")).get<EventBird>();
    leave();
    EventBird& it = *_eventbird;
    it.GetNow = 0;
    it.weekend = isWeekend(realWeekday());
    it.wings->AniImageSetting(frames(it.weekend));
    it.object().toFront();
    it.object().show();
    it.start(it.SpawnObjectAtRandomPositionRoutine());
}

void EventBird::leave() {
    if (_eventbird) _eventbird->object().hide();
}

std::vector<PictureHandle> EventBird::frames(bool weekend) {
    std::vector<PictureHandle> all;
    for (char frame : {'0', '1', '2', '3'})
        all.push_back(pictures().at(std::string(weekend ? "Sp_Ani/" : "Sp_Ani_sparrow/") + frame));
    return all;
}

void EventBird::bind(Binder& b) {
    b("EventBird", bird, &EventBird::Btn_Click);
    bird->add<ToCatch>();
    b("MyImg2", wings);
    b("Trstext", Trstext);
}

Routine EventBird::SpawnObjectAtRandomPositionRoutine() {
    while (true) {
        // A canvas 1000 wide gives spots from -400 to 400.
        const Vec2 reach = canvas().frame().size() * 0.4f;
        // ObjOff hides only this child, so each hop has to show it again.
        bird->show();
        layOut();
        const auto anywhere = [reach] { return Vec2{dice().real(-reach.x, reach.x), dice().real(-reach.y, reach.y)}; };
        Vec2 spot = anywhere();
        // After 20 retries the last spot is used even if it covers a card, so a crowded screen
        // can't hang the loop.
        for (int tries = 20; tries > 0 && !isClear(object(), spot); --tries) spot = anywhere();
        bird->setPosition(spot);
        co_await seconds(3);
    }
}

// Quick fingers get more than one egg before it is gone.
void EventBird::Btn_Click() {
    const int egg = weekend ? Icon::GoldenEgg : Icon::WhiteEgg, eggs = weekend && dice().chance(0.2f) ? 2 : 1;
    change(saved().Goodsdata).Quest3_Egg += eggs;
    hub().quests->QuestCheck_Side();
    Trstext->hide();
    sfx(Sfx::Chirp);
    // The bubble counts taps, not eggs: a weekend tap that pays two still adds one.
    bubble(Bubble::AtWork, egg, std::to_string(++GetNow));
    fly(Flight::Points, egg, *bird, *hub().PosGem, eggs);
    // Only the first tap starts the exit. Later ones within its 0.1 to 0.4 seconds are paid but
    // don't prolong it.
    if (!leaving.running()) leaving = start(ObjOff());
}

Routine EventBird::ObjOff() {
    co_await seconds(dice().real(0.1f, 0.4f));
    bird->hide();
}
