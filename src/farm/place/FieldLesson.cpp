#include "farm/place/FieldLesson.h"

#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "data/texts/T.h"
#include "economy/counters/SanginControll.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "hub/floor/Rewards.h"
#include "hub/floor/Sounds.h"
#include "hub/hud/Popups.h"
#include "ui/scenes/Stage.h"
#include "ui/scenes/Voices.h"
#include "world/player/GameManager.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"

namespace {

enum Step { Introduced, PlotBought, SeedsGiven, PlotShown, Planted };

bool done(Step step) { return saved().Tutodata.Tuto13_Farm1[step]; }
bool& mark(Step step) { return change(saved().Tutodata).Tuto13_Farm1[step]; }

}  // namespace

bool FieldLesson::begun() { return done(Introduced); }

void FieldLesson::created() {
    guide().listen(*this, [this](Event event, int item) {
        if (event == Event::ItemUsed && contains(seed_num, item) && done(PlotShown) && !done(Planted))
            stage().play(explainGrowth());
        return false;
    });
}

// The first plot may have been bought by phone.
void FieldLesson::arrived() {
    if (!done(Introduced)) stage().play(showCounter());
    // “Get your first plot at the farm counter. It's free!”
    else if (!done(PlotBought) && saved().Characterdata.FarmEx == 0) birdSays(T::S(1044));
    else if (!done(SeedsGiven)) stage().play(bringSeeds());
    else if (!done(PlotShown)) stage().play(showPlot());
    else if (!done(Planted)) birdSays(T::S(1045));  // “Stand on your plot and plant a seed!”
}

void FieldLesson::plotBought() {
    if (!done(Introduced) || done(PlotBought)) return;
    hub()._sangin->Btn_Exit();
    stage().play(bringSeeds());
}

Routine FieldLesson::leadTo(std::string spot) {
    stage().takePlayer();
    co_await GameManager::GM_->MoveTargetPos(hub().MM->NowPlace_->cell(spot));
}

Routine FieldLesson::showCounter() {
    co_await say(Voice::Bird, 1043,  // “Look, a whole field! And nobody is using it.”
                 1044);              // “Get your first plot at the farm counter. It's free!”
    mark(Introduced) = true;
    co_await leadTo("AtCounter");
}

Routine FieldLesson::bringSeeds() {
    mark(PlotBought) = true;
    hub().popups->adviceTaken();
    co_await leadTo("BesidePlot");
    claim(mark(SeedsGiven), {Reward::item(Item::PumpkinSeeds, 3)});
    co_await rewardsSeen();
    hub().popups->Trs_TalkNotice_chick_Setting();
    co_await seconds(0.3);
    co_await say(Voice::Bird, 1046,  // “Your own plot! Let's celebrate with some seeds.”
                 1047,               // “You'll find them in the item bar below.”
                 1045);              // “Stand on your plot and plant a seed!”
    co_await showPlot();
}

Routine FieldLesson::showPlot() {
    sfx(Sfx::Pop);
    co_await leadTo("OnPlot");
    birdSays(T::S(1045));  // “Stand on your plot and plant a seed!”
    mark(PlotShown) = true;
}

Routine FieldLesson::explainGrowth() {
    mark(Planted) = true;
    hub().popups->adviceTaken();
    co_await say(Voice::Bird, 1048,  // “Well done! It grows while you stand on it.”
                 1049,               // “Looking after it takes energy, so mind your bar.”
                 1050,               // “It also grows a little every week, all by itself.”
                 1051);              // “When it's ripe, just walk over it. Happy farming!”
}
