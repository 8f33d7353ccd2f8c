#include "tutorials/Tutorial2.h"

#include "economy/ItemAcquireFx.h"
#include "economy/MoneyControll.h"
#include "engine/scene/Binder.h"
#include "hub/ControllCenter.h"
#include "npc/EmtyNPC.h"
#include "ui/scenes/ScreenFade.h"

void Tutorial2::bind(Binder& b) { b("_npcMom", _npcMom); }

Routine Tutorial2::takeAllowance() {
    constexpr int money = 1, coin = 18;
    hub().flyingIcons->SpawnItems(5, money, coin, _npcMom->object(), *hub().PosGM);
    hub().MoneyCont->GetMoney(1'000'000);
    co_await hub().Panel_Black->FadeIn();
    ParentPos();
    co_await hub().Panel_Black->FadeOut();
}
