/*
 * Shows the concert or flash-sale page on the phone and hides the phone's Btn_Bot each time.
 */
#include "quests/games/FriendEvents.h"

#include "hub/ControllCenter.h"
#include "phone/PhoneControll.h"

namespace {

void open(const std::string& page) {
    hub().PC_->showPage(page);
    hub().PC_->Btn_Bot->hide();
}

}  // namespace

void openStageEvent() { open("quests/games/concert"); }
void openCouponEvent() { open("quests/games/flash-sale"); }
