// idle: from now on, until the next start, the player does nothing unasked at home
// week 11: it is this turn, as if the game had been played so far

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "life/SkyControll.h"
#include "Step.h"
#include "world/player/GameManager.h"

namespace {

void stayIdle(Player&, const Words&) {
    GameManager::GM_->homeLife = nullptr;
    GameManager::GM_->StopCor();
    GameManager::GM_->UseReset();
}

void setWeek(Player&, const Words& words) {
    change(saved().Characterdata).isDay = whole(words[0]);
    hub().calendar->isWeekSetting();
    hub().sky->TileSetting();
}

const Step steps[]{
    {"idle", 0, stayIdle},
    {"week", 1, setWeek},
};

}  // namespace
