/*
 * Pays the allowance of 1'000'000 while money flies from the mother's figure, then takes the
 * screen into the dark and back.
 */
#include "tutorials/Tutorial2.h"

#include "economy/MoneyControll.h"
#include "engine/scene/Binder.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/floor/Flights.h"
#include "npc/EmtyNPC.h"

void Tutorial2::bind(Binder& b) { b("_npcMom", _npcMom); }

Routine Tutorial2::takeAllowance() {
    flyMoney(_npcMom->object());
    hub().MoneyCont->GetMoney(1'000'000);
    co_await toBlack();
    ParentPos();
    co_await fromBlack();
}
