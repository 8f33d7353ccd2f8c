#include "world/places/TownPlaces.h"

#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

void addTownPlaces(MapManager& places) {
    places.add({.id = 10000, .file = "10000_Village", .sky = PlaceEntry::skyInTown, .greeting = 447});
    places.add({.id = 10002, .file = "10002_Park", .greeting = 575});
    places.add({.id = 10003, .file = "10003_Port"});
    places.add({.id = 20000, .file = "20000_University", .sky = PlaceEntry::skyOnCampus, .greeting = 128});
    places.add({.id = 30016, .file = "30016_Road", .headUp = &HeadUp::roadWithHens, .music = 0});
    places.add({.id = 30018, .file = "30018_Road", .headUp = &HeadUp::townRoad, .music = 0});
}
