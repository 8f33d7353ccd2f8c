/*
 * Makes the parts of the world known and puts the player and the bird into it. prepareWorld() has
 * to run first, because registerWorld() hangs the behaviour of places on the map manager it
 * creates. Then come the tags and components, the places that are built with them, the camera and
 * the cover, and the figures last. What other code needs to find is kept in the hub.
 */
#include "engine/scene/Templates.h"
#include "engine/ui/Canvas.h"
#include "engine/world/Strewn.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "ui/scenes/ScreenFade.h"
#include "world/places/ForestPlaces.h"
#include "world/places/GateVisitors.h"
#include "world/places/HolidayRabbits.h"
#include "world/places/HuntDisplay.h"
#include "world/places/RealUnivControll.h"
#include "world/places/Road10000.h"
#include "world/places/Road30004.h"
#include "world/places/Road30016.h"
#include "world/places/TownPlaces.h"
#include "world/player/Bullet.h"
#include "world/player/CameraController.h"
#include "world/player/GameManager.h"
#include "world/player/isBird_Action.h"
#include "world/player/isPlayerState.h"
#include "world/scenery/CarMove.h"
#include "world/scenery/CarParcel.h"
#include "world/scenery/ChickenEgg.h"
#include "world/scenery/DoorTrigger.h"
#include "world/scenery/Earth.h"
#include "world/scenery/HouseShell.h"
#include "world/scenery/Lake.h"
#include "world/scenery/ShopFront.h"
#include "world/scenery/ShopRoom.h"
#include "world/scenery/Sign.h"
#include "world/scenery/Stirring.h"
#include "world/travel/MapManager.h"
#include "world/travel/Travel.h"
#include "world/travel/Trigger.h"
#include "world/travel/WayIn.h"
#include "world/travel/Zones.h"

namespace {

// What grows in every lawn of the town: <flowers on="g"/> inside a map
void addFlowers(Object& object, const Element& element) {
    auto& flowers = object.add<Strewn>();
    // Only the first character counts as the ground, so on="gh" means g alone.
    flowers.ground = element.text("on", "#").at(0);
    flowers.seed = static_cast<int>(element.number("seed", 1));
    flowers.things = {"Season/Tuft/3",      "Season/Tuft/3",      "Season/Tuft/3",  "Season/Dandelion/3",
                      "Season/Dandelion/3", "Season/Dandelion/3", "Season/Clock/3", "Season/Patch/3"};
}

void addTags(Templates& made) {
    HouseShell::registerTag(made);
    registerShopTag(made);
    made.tags.add("flowers", addFlowers);
    // A component that a template names has to be in this list before such a template is created.
    made.component<isPlayerState, isBird_Action, Bullet, CarMove, CarParcel, ChickenEgg, DoorTrigger, Earth, Lake,
                   WayIn, HolidayRabbits, HuntDisplay, ShopRoom, Sign, Stirring, Trigger>();
}

void addPlaces(ControllCenter& hub) {
    hub.travel = hub.manager<Travel>();
    hub.visitors = hub.manager<GateVisitors>();
    // Needs HuntDisplay from addTags(). PosMonster is looked up inside this object, so the two
    // lines keep their order.
    hub.hunt = templates().create("world/hunt", layer("hud")).get<HuntDisplay>();
    hub.PosMonster = hub.hunt->object().find("PosMonster");
    // Ties the name of a map to the member of the manager that holds its behaviour.
    hub.MM->behaviour("10000_Village", &MapManager::_road10000);
    hub.MM->behaviour("20000_University", &MapManager::_univ20000);
    hub.MM->behaviour("30004_Road", &MapManager::_road30004);
    hub.MM->behaviour("30016_Road", &MapManager::_road30016);
    addZones(*hub.MM);
    addTownPlaces(*hub.MM);
    addForestPlaces(*hub.MM);
}

}  // namespace

// Apart from the rest, so that the map manager can exist before anything is registered with it.
void prepareWorld(ControllCenter& hub) { hub.MM = hub.manager<MapManager>(); }

void registerWorld(ControllCenter& hub) {
    addTags(templates());
    addPlaces(hub);
    hub.Camera_ = hub.manager<CameraController>();
    hub.Panel_Black = layer("cover").add("Panel_Black").add<ScreenFade>();

    Object& player = templates().create("figures/player", layer("world"));
    Object& bird = templates().create("figures/bird", layer("world"));
    // The hub knows both figures before the game manager is made and before either is shown, since
    // player() follows this reference without a check. Whatever starts on showing can then reach
    // the player and the bird.
    hub.Player_isMe = player.get<isPlayerState>();
    hub.Player_Bird = bird.get<isBird_Action>();
    hub.manager<GameManager>();
    player.show();
    bird.show();
}
