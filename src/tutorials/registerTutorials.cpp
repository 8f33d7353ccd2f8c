#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "tutorials/Pointing.h"
#include "tutorials/hometown/HometownPlaces.h"
#include "tutorials/hometown/Tutorial2.h"
#include "tutorials/lessons/FeatureTutorials.h"
#include "tutorials/lessons/ScreenGuides.h"
#include "tutorials/opening/Tutorial0.h"
#include "tutorials/opening/Tutorial3.h"
#include "tutorials/prologue/Prologue.h"
#include "world/travel/MapManager.h"

void registerTutorials(ControllCenter& hub) {
    templates().component<Tutorial0, ObjArrow>();
    hub.MM->behaviour("30001_Home", &MapManager::_Myhome);
    hub.MM->behaviour("30002_Subway", &MapManager::_Subway);
    hub.prologue = hub.manager<Prologue>();
    hub.tutorials = hub.manager<FeatureTutorials>();
    addScreenGuides(*hub.stage);
    addHometownPlaces(*hub.MM);
}
