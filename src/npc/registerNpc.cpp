/*
 * Makes the townspeople's components known to the scene templates, creates the date manager, and
 * has each of the three talks ended with its own kind.
 */
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "npc/EmtyNPC.h"
#include "npc/TownTalks.h"
#include "npc/dates/LoveDateManager.h"
#include "npc/home/RoommateNPC.h"
#include "ui/scenes/Stage.h"

void registerNpc(ControllCenter& hub) {
    templates().component<EmtyNPC, NPCWalk, RoommateNPC>();
    hub._lovedate = hub.manager<LoveDateManager>();
    for (TownTalk kind : {neighbourTalk, rewardingTalk, friendTalk})
        hub.stage->after(kind, [kind] { endTownTalk(kind); });
}
