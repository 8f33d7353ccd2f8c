#include "creatures/Cockroach.h"
#include "creatures/CretureMotion.h"
#include "creatures/RabbitEvent.h"
#include "creatures/TreeControll.h"
#include "creatures/arena/registerArena.h"
#include "creatures/monsters/Monster.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "figures/CreatureFigure.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void registerCreatures(ControllCenter& hub) {
    templates().component<Cockroach>();
    templates().component<CreatureFigure>();
    templates().component<CretureMotion>();
    templates().component<Monster>();
    templates().component<TreeControll>();
    hub._cockroach = templates().create("creatures/critter", layer("hud")).get<Cockroach>();
    hub._cockroach->object().show();
    hub._rabbitevent = hub.manager<RabbitEvent>();
    registerArena(hub);
}
