/*
 * Makes the creature components known to the templates, places a critter and a rabbit on the hud
 * layer, adds the creature book to the phone's apps and then registers the arena.
 */
#include "creatures/CretureMotion.h"
#include "creatures/arena/registerArena.h"
#include "creatures/book/PokeDexControll.h"
#include "creatures/critters/Cockroach.h"
#include "creatures/critters/QuestMonster.h"
#include "creatures/critters/RabbitEvent.h"
#include "creatures/critters/TreeControll.h"
#include "creatures/critters/UFOEvent.h"
#include "creatures/monsters/Monster.h"
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "figures/CreatureFigure.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "phone/PhoneControll.h"

void registerCreatures(ControllCenter& hub) {
    // Comes before the create calls, which expect Cockroach and RabbitEvent on the objects they
    // get back.
    templates()
        .component<Cockroach, CreatureFigure, CretureMotion, Monster, PokeDexControll, QuestMonster, RabbitEvent,
                   TreeControll, UFOEvent>();
    hub._cockroach = templates().create("creatures/critter", layer("hud")).get<Cockroach>();
    hub._cockroach->object().show();
    // Needs PC_ to be set in the hub by now.
    hub.PC_->apps.add(PhoneApp::CreatureBook, {"creatures/book"});
    hub._rabbitevent = templates().create("creatures/rabbit", layer("hud")).get<RabbitEvent>();
    hub._rabbitevent->object().show();
    registerArena(hub);
}
