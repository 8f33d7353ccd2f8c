#pragma once

class MapManager;

// At the end of a run, friends who found each other ask the player to the café, one couple after the other.
void addEndingCafe(MapManager& places);
