#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "world/CameraController.h"
#include "world/GameManager.h"
#include "world/MapManager.h"
#include "world/ScreenFade.h"
#include "world/isBird_Action.h"
#include "world/isPlayerState.h"

void registerWorld(ControllCenter& hub) {
    templates().component<isPlayerState>();
    templates().component<isBird_Action>();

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
