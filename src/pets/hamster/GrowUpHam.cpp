/*
 * Shows the hamster's needs and lets the player tend to them one at a time. While nothing happens
 * a routine refreshes the bars each second; a care stops it, plays the action, books the result in
 * the save and then starts it again. The score is drawn first and decides the animation, the
 * sentence and what is booked.
 */
#include "pets/hamster/GrowUpHam.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "engine/base/Format.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Level.h"
#include "engine/ui/Text.h"
#include "hub/floor/Sounds.h"
#include "pets/hamster/HamAction.h"
#include "quests/events/EventParts.h"

using Hamster::Care;
using enum Hamster::Care;

namespace {

// Indexed by Care, so the rows must keep the order of that enum. The sentence good is said only
// when the score is Hamster::liked, poor for any other.
constexpr struct {
    const char* button;
    int word, good, poor;
} cares[]{{"btn_Eat", 0, 459, 460}, {"btn_Play", 1, 461, 461}, {"btn_Wash", 2, 463, 464}, {"btn_Clean", 23, 465, 465}};

}  // namespace

void GrowUpHam::bind(Binder& b) {
    b("_hamAction", _hamAction);
    b("text_title", title);
    b("StatBar", StatBar);
    b("GrowBar", GrowBar);
    b("BarIng", BarIng);
    b("Img_food", Img_food);
    b("ImgCas", cage);
    b("PanelShdow", PanelShdow);
    for (Care care : {Eat, Play, Wash, Clean}) b(cares[care].button, [this, care] { StartHamAction(care); });
}

void GrowUpHam::GrowUpHamRealFirstSetting() {
    title->set(monthTitle(Month::October, T::S(168)));  // “Little Hamster”
    PanelShdow->hide();
    Img_food->part = 0;
    start(followNeeds());
}

Routine GrowUpHam::followNeeds() {
    while (true) {
        BarSetting();
        co_await realSeconds(1);
    }
}

void GrowUpHam::BarSetting(std::optional<Care> justRaised) {
    const HamData& hamster = saved().HamData;
    for (Care care : {Eat, Play, Wash, Clean}) {
        StatBar[care]->part = std::clamp(hamster.*Hamster::needs[care] / Hamster::full, 0.f, 1.f);
        Box& bar = StatBar[care]->object().get<Box>();
        bar.wear("wanting", hamster.*Hamster::needs[care] < Hamster::low);
        // Called without a care, the optional is empty and equals none of them, which takes the
        // mark off every bar.
        bar.wear("raised", care == justRaised);
    }
    cage->wear("messy", hamster.Ham_Clean < Hamster::low);
    GrowBar->part = hamster.HamGrow / Hamster::grownUp;
}

void GrowUpHam::StartHamAction(Care care) {
    if (saved().HamData.*Hamster::needs[care] >= Hamster::full) return refuse(T::S(3));  // “That's the limit!”
    sfx(Sfx::Click);
    // Ends the refresh, which would otherwise wipe the mark of the raised bar within a second.
    object().stopRoutines();
    start(careFor(care));
}

Routine GrowUpHam::careFor(Care care) {
    constexpr int ACTION_STEPS = 20;
    constexpr double ACTION_STEP_TIME = 0.1;
    const int score = Hamster::drawScore(Hamster::HamGrowCal(saved().HamData), care);
    PanelShdow->show();
    _hamAction->act(care, score);
    _hamAction->say(T::S(score == Hamster::liked ? cares[care].good : cares[care].poor));
    // Twenty steps of 0.1 seconds fill the bar in about two seconds; the food shrinks from 0.95 to
    // 0 alongside.
    for (int step = 1; step <= ACTION_STEPS; ++step) {
        BarIng->part = static_cast<float>(step) / ACTION_STEPS;
        if (care == Eat) Img_food->part = 1 - BarIng->part;
        co_await seconds(ACTION_STEP_TIME);
    }
    sfx(Sfx::Pop);
    _hamAction->stop();
    // Books the score drawn above, and only then are the bars read again. When finish returns
    // true, the item is given in place of the sentence.
    if (Hamster::finish(change(saved().HamData), care, score)) {
        give({Reward::item(Item::HappyHamster)});
    } else {
        // “{kind} {num}”
        _hamAction->say(fill(T::S(122), {{"kind", T::W(cares[care].word)}, {"num", format("+{0}", score)}}));
        BarSetting(care);
        // Leaves time to see the gain before the refresh below clears it.
        co_await realSeconds(1);
    }
    GrowUpHamRealFirstSetting();
    _hamAction->BrethStartSetting();
}
