#pragma once

class MapManager;

// The ways into the lecture rooms, and into the student hall with its three rooms.
void addUniversityPlaces(MapManager& places);
