#pragma once

class MapManager;

// The ways into the town, onto the campus and the roads around them.
void addTownPlaces(MapManager& places);
