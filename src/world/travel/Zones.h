#pragma once

class MapManager;

// What zones do in any place: they lead elsewhere, or say something.
void addZones(MapManager& places);

bool isInRoom();  // one of those that open over the street
