#pragma once

class MapManager;

// The ways into the farm, and its kitchen.
void addFarmPlaces(MapManager& places);
