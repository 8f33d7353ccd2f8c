#include "creatures/Acade_10001.h"
#include "creatures/Cockroach.h"
#include "creatures/CretureMotion.h"
#include "creatures/Monster.h"
#include "creatures/RabbitEvent.h"
#include "creatures/TreeControll.h"
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

void registerCreatures(ControllCenter& hub) {
    templates().component<CretureMotion>();
    templates().component<Monster>();
    templates().component<TreeControll>();
    hub._cockroach = hub.manager<Cockroach>();
    hub._rabbitevent = hub.manager<RabbitEvent>();
    constexpr int arenaView = 14;
    hub.MM->add({.id = PlaceId::Arena,
                 .file = "10001_Acade",
                 .headUp = &HeadUp::nothing,
                 .music = Music::Adventure,
                 .mode = isPlayerState::Arena,
                 .view = arenaView,
                 .begin = [] { ::hub().MM->_acade10001->Acade10001Setting(); }});
    hub.MM->behaviour("10001_Acade", &MapManager::_acade10001);
    hub.stage->after({{59, 1}, {60, 7}, {61, 5}, {62, 6}, {63, 9}},
                     [&hub](int step) { return hub.MM->_acade10001->Cor_ArenaStart(step); });
}
