#include "engine/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "npc/EmtyNPC.h"
#include "npc/LoveDateManager.h"

void registerNpc(ControllCenter& hub) {
    templates().component<EmtyNPC>();
    hub._lovedate = hub.manager<LoveDateManager>();
}
