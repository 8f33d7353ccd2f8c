#include "creatures/critters/QuestMonster.h"

#include "data/save/DataManager.h"
#include "data/tables/Year.h"
#include "data/texts/T.h"
#include "data/texts/TextSetting.h"
#include "economy/MoneyControll.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/Binder.h"
#include "figures/CreatureFigure.h"
#include "figures/ways/Walker.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Flights.h"
#include "hub/floor/Sounds.h"
#include "life/work/TimedWork.h"
#include "world/player/isPlayerState.h"

namespace {

int creatureOf(int month) {
    if (month == Month::January) return dice().oneOf({Item::LuckyMagpie, Item::LuckyTiger});
    return month == Month::April ? Item::BlossomBunny : Item::LittleSanta;
}

void count(int month) {
    constexpr int fireworks = 120, bunny = 95;
    QuestData& quests = change(saved().Questdata);
    sfx(Sfx::Fanfare);
    if (month == Month::April) {
        ++quests.Event_CreatrueEx_4;
        // “You caught a {0}!”
        bubble(Bubble::Outdoors, bunny, format(T::W(2110), TextSetting::Txt_Item_Lang.at(Item::BlossomBunny)));
    } else {
        ++(month == Month::January ? quests.Event_CreatrueEx_1 : quests.Event_CreatrueEx_12);
        // “Happy New Year!” “You caught a little Santa!”
        bubble(Bubble::AtHome, fireworks, T::S(month == Month::January ? 1164 : 1152));
    }
}

}  // namespace

void QuestMonster::bind(Binder& b) {
    b("Figure", figure);
    walker = object().add<Walker>();
    walker->onStep = [this](Vec2 way) { figure->turnTo(way); };
    walker->speed = 8.4f;
    walker->offset = {0, -0.01f};
    auto& body = object().add<Collider>();
    body.trigger = body.carried = true;
}

void QuestMonster::shown() {
    realMonth = TimedWork::realMonth;
    caught = figure->walks = false;
    figure->wear(creatureOf(realMonth));
    if (realMonth == Month::December) start(Cor_Statu_MovingSetting());
}

Routine QuestMonster::Cor_Statu_MovingSetting() {
    constexpr int reach = 20;
    while (true) {
        co_await seconds(0.1);
        const Cell target{dice().between(-reach, reach), dice().between(-reach, reach)};
        figure->walks = true;
        co_await walker->walk(findPath(walker->cell(), target, animalWays));
        figure->walks = false;
    }
}

void QuestMonster::contactBegan(Collider& other) {
    if (other.object().tag != "Player" || std::exchange(caught, true)) return;
    if (dice().chance(0.2f)) giveGems(2, object(), 1);
    hub().Player_isMe->ColObj = object();
    count(realMonth);
    if (realMonth == Month::January) start(bowOut());
    else object().hide();
}

Routine QuestMonster::bowOut() {
    figure->bow();
    co_await seconds(CreatureFigure::bowTime);
    object().hide();
}
