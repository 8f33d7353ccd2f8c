#include "engine/Strewn.h"
#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "world/CameraController.h"
#include "world/GameManager.h"
#include "world/HouseShell.h"
#include "world/MapManager.h"
#include "world/ScreenFade.h"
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

}  // namespace

void registerWorld(ControllCenter& hub) {
    templates().component<isPlayerState>();
    templates().component<isBird_Action>();
    HouseShell::registerTag(templates());
    templates().tags.add("flowers", addFlowers);

    hub.MM = hub.manager<MapManager>();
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
