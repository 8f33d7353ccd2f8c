/*
 * Starts a game past its lessons in the given house and advances it by whole ticks.
 */
#include "NewHome.h"

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/start/TapToStart.h"
#include "phone/PhoneControll.h"

NewHome::NewHome(int house) {
    game.open();
    play(1);
    saved().Tutodata.StartDone = saved().Tutodata.FirstDone = true;
    saved().FurData.HouseLV = house;
    hub().title->Btn_TaptoStart();
    play(5);
    hub().PC_->_Exit();
}

void NewHome::play(double seconds) {
    // Sixty ticks make a second, so play(5) runs 300.
    for (int tick = 0; tick < seconds * 60; ++tick) app.tick();
}
