#include "npc/EmotionColl.h"

#include "economy/ItemAcquireFx.h"
#include "economy/MoneyControll.h"
#include "engine/world/Collider.h"
#include "hub/ControllCenter.h"

void EmotionColl::created() { object().add<Collider>(); }

void EmotionColl::offer() {
    onTap = [this] {
        constexpr int coins = 5, money = 1, icon = 18;
        hub().flyingIcons->SpawnItems(coins, money, icon, object(), *hub().PosGM);
        hub().MoneyCont->GetMoney(100);
    };
}
