#pragma once

class ControllCenter;

// Those who keep a registry are made before anybody registers, so that the order of the folders doesn't matter.
void prepareUi(ControllCenter& hub);
void prepareHub(ControllCenter& hub);
void prepareWorld(ControllCenter& hub);
void prepareEconomy(ControllCenter& hub);
void preparePhone(ControllCenter& hub);
void prepareOnline(ControllCenter& hub);

// Each folder brings its managers to the hub and its numbers to the registries, in one function of its own.
void registerHub(ControllCenter& hub);
void registerWorld(ControllCenter& hub);
void registerLife(ControllCenter& hub);
void registerEconomy(ControllCenter& hub);
void registerHome(ControllCenter& hub);
void registerPhone(ControllCenter& hub);
void registerNpc(ControllCenter& hub);
void registerPets(ControllCenter& hub);
void registerJobs(ControllCenter& hub);
void registerUniversity(ControllCenter& hub);
void registerQuests(ControllCenter& hub);
void registerFarm(ControllCenter& hub);
void registerCreatures(ControllCenter& hub);
void registerTutorials(ControllCenter& hub);
void registerEndings(ControllCenter& hub);
void registerOnline(ControllCenter& hub);

void registerFeatures(ControllCenter& hub);  // all of them
