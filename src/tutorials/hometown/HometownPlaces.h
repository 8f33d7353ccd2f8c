#pragma once

class MapManager;

// The ways to the parents' home.
void addHometownPlaces(MapManager& places);
