#pragma once

class ControllCenter;

// The ways into the farm, and what its places bring along
void addFarmPlaces(ControllCenter& hub);
