#pragma once

class MapManager;

// Where a step opens the window of a shop or a counter.
void addShopZones(MapManager& places);
