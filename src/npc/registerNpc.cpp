#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "npc/LoveDateManager.h"

void registerNpc(ControllCenter& hub) { hub._lovedate = hub.manager<LoveDateManager>(); }
