#include "creatures/Cockroach.h"
#include "creatures/CretureMotion.h"
#include "creatures/RabbitEvent.h"
#include "creatures/TreeControll.h"
#include "creatures/arena/registerArena.h"
#include "creatures/book/PokeDexControll.h"
#include "creatures/monsters/Monster.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "figures/CreatureFigure.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "phone/PhoneControll.h"

void registerCreatures(ControllCenter& hub) {
    templates().component<Cockroach>();
    templates().component<CreatureFigure>();
    templates().component<CretureMotion>();
    templates().component<Monster>();
    templates().component<PokeDexControll>();
    templates().component<TreeControll>();
    hub._cockroach = templates().create("creatures/critter", layer("hud")).get<Cockroach>();
    hub._cockroach->object().show();
    hub._rabbitevent = hub.manager<RabbitEvent>();
    hub.PC_->apps.add(PhoneApp::CreatureBook, {"creatures/book"});
    registerArena(hub);
}
