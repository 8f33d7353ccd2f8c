#pragma once

class MapManager;

// The ways into the forest, its glades and its caves.
void addForestPlaces(MapManager& places);
