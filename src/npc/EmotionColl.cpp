#include "npc/EmotionColl.h"

#include "economy/MoneyControll.h"
#include "engine/world/Collider.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"

void EmotionColl::created() { object().add<Collider>(); }

void EmotionColl::offer() {
    onTap = [this] {
        flyMoney(object());
        hub().MoneyCont->GetMoney(100);
    };
}
