#include "creatures/Acade_10001.h"
#include "creatures/Cockroach.h"
#include "creatures/Monster.h"
#include "engine/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "world/MapManager.h"

void registerCreatures(ControllCenter& hub) {
    templates().component<Monster>();
    hub._cockroach = hub.manager<Cockroach>();
    hub.MM->behaviour("10001_Acade", &MapManager::_acade10001);
}
