#include "engine/Strewn.h"
#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "world/Bullet.h"
#include "world/CameraController.h"
#include "world/CarMove.h"
#include "world/CarParcel.h"
#include "world/ChickenEgg.h"
#include "world/DoorTrigger.h"
#include "world/GameManager.h"
#include "world/HolidayRabbits.h"
#include "world/HouseShell.h"
#include "world/HuntDisplay.h"
#include "world/MapManager.h"
#include "world/RealUnivControll.h"
#include "world/Road10000.h"
#include "world/Road30004.h"
#include "world/Road30016.h"
#include "world/ScreenFade.h"
#include "world/ShopFront.h"
#include "world/Sign.h"
#include "world/Travel.h"
#include "world/Trigger.h"
#include "world/WayIn.h"
#include "world/isBird_Action.h"
#include "world/isPlayerState.h"

namespace {

// What grows in every lawn of the town: <flowers on="g"/> inside a map
void addFlowers(Object& object, const Element& element) {
    auto& flowers = object.add<Strewn>();
    flowers.ground = element.text("on").at(0);
    flowers.seed = static_cast<int>(element.number("seed", 1));
    flowers.things = {"Season/Tuft/3",      "Season/Tuft/3",      "Season/Tuft/3",  "Season/Dandelion/3",
                      "Season/Dandelion/3", "Season/Dandelion/3", "Season/Clock/3", "Season/Patch/3"};
}

void addTags(Templates& made) {
    HouseShell::registerTag(made);
    registerShopTag(made);
    made.tags.add("flowers", addFlowers);
    made.component<isPlayerState>();
    made.component<isBird_Action>();
    made.component<Bullet>();
    made.component<CarMove>();
    made.component<CarParcel>();
    made.component<ChickenEgg>();
    made.component<DoorTrigger>();
    made.component<WayIn>();
    made.component<HolidayRabbits>();
    made.component<HuntDisplay>();
    made.component<ShopRoom>();
    made.component<Sign>();
    made.component<Trigger>();
}

void addPlaces(ControllCenter& hub) {
    hub.MM = hub.manager<MapManager>();
    hub.travel = hub.manager<Travel>();
    hub.hunt = templates().create("hunt", layer("hud")).get<HuntDisplay>();
    hub.MM->behaviour("10000_Village", &MapManager::_road10000);
    hub.MM->behaviour("20000_University", &MapManager::_univ20000);
    hub.MM->behaviour("30004_Road", &MapManager::_road30004);
    hub.MM->behaviour("30016_Road", &MapManager::_road30016);
}

}  // namespace

void registerWorld(ControllCenter& hub) {
    addTags(templates());
    addPlaces(hub);
    hub.Camera_ = hub.manager<CameraController>();
    hub.Panel_Black = layer("cover").add("Panel_Black").add<ScreenFade>();

    Object& player = templates().create("player", layer("world"));
    Object& bird = templates().create("bird", layer("world"));
    hub.Player_isMe = player.get<isPlayerState>();
    hub.Player_Bird = bird.get<isBird_Action>();
    hub.manager<GameManager>();
    player.show();
    bird.show();
}
