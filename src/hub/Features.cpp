#include "hub/Features.h"

void registerFeatures(ControllCenter& hub) {
    registerUi(hub);
    registerHub(hub);
    registerWorld(hub);
    registerLife(hub);
    registerEconomy(hub);
    registerHome(hub);
    registerPhone(hub);
    registerNpc(hub);
    registerPets(hub);
    registerJobs(hub);
    registerUniversity(hub);
    registerQuests(hub);
    registerFarm(hub);
    registerCreatures(hub);
    registerTutorials(hub);
    registerEndings(hub);
    registerOnline(hub);
}
