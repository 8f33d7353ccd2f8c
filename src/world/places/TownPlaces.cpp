#include "world/places/TownPlaces.h"

#include "world/places/Road30016.h"
#include "world/travel/MapManager.h"
#include "world/travel/PlaceEntry.h"

void addTownPlaces(MapManager& places) {
    places.add({.id = PlaceId::MainStreet, .file = "10000_Village", .sky = PlaceEntry::skyInTown, .greeting = 447});
    places.add({.id = PlaceId::Park, .file = "10002_Park", .greeting = 575});
    places.add({.id = PlaceId::Harbour, .file = "10003_Port"});
    places.add(
        {.id = PlaceId::University, .file = "20000_University", .sky = PlaceEntry::skyOnCampus, .greeting = 128});
    places.add({.id = PlaceId::ChickRoad,
                .file = "30016_Road",
                .headUp = &HeadUp::roadWithHens,
                .music = Music::Adventure,
                .begin = Road30016::tellOfSeason});
    places.add({.id = PlaceId::TownRoad, .file = "30018_Road", .headUp = &HeadUp::townRoad, .music = Music::Adventure});
}
