#include "home/HomePets.h"
#include "home/InfoControll.h"
#include "home/NewCosInven.h"
#include "home/PlayerOutfit.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"

void registerHome(ControllCenter& hub) {
    hub.outfit = hub.manager<PlayerOutfit>();
    hub.pets = hub.manager<HomePets>();
    hub.inventory = hub.manager<NewCosInven>();
    hub.Info = hub.manager<InfoControll>();
}
