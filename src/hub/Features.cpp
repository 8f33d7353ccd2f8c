#include "hub/Features.h"

void registerFeatures(ControllCenter& hub) {
    prepareUi(hub);
    prepareHub(hub);
    prepareWorld(hub);
    prepareEconomy(hub);
    preparePhone(hub);
    prepareOnline(hub);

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
