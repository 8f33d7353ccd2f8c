// home life: from now on, until the next start, the player does things unasked, as in the real game
// week 11: it is this turn, as if the game had been played so far
// phone letter: the university's letter rings. phone gone: something takes the phone away, without its keys

#include "Step.h"
#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "life/Calendar.h"
#include "life/activities/HomeLife.h"
#include "life/sky/SkyControll.h"
#include "phone/PhoneControll.h"
#include "world/player/GameManager.h"

namespace {

void beginHomeLife(Player&, const Words&) {
    GameManager::GM_->homeLife = AutoMovingPath_Home;
    GameManager::GM_->Statu_MovingSetting();
}

void setWeek(Player&, const Words& words) {
    change(saved().Characterdata).isDay = whole(words[0]);
    hub().calendar->isWeekSetting();
    hub().sky->TileSetting();
}

const Step steps[]{
    {"home life", 0, beginHomeLife},
    {"week", 1, setWeek},
    {"phone letter", 0, [](Player&, auto&) { hub().PC_->ring(Call::Letter); }},
    {"phone gone", 0, [](Player&, auto&) { hub().PC_->object().hide(); }},
};

}  // namespace
