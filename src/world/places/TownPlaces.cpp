/*
 * Registers the places of the town with the MapManager, each as one entry with its id, its map
 * file and whatever sets it apart: sky, greeting, music, or a function to run at the beginning.
 * Fields that an entry leaves out keep the defaults of PlaceEntry.
 */
#include "world/places/TownPlaces.h"

#include "data/texts/T.h"
#include "hub/floor/Telling.h"
#include "world/places/Road30016.h"
#include "world/travel/MapManager.h"
#include "world/travel/Place.h"
#include "world/travel/PlaceEntry.h"

namespace {

// Its pets are met first.
void sayParksName() {
    // Needs NowPlace_ to be set already when begin is called. The name follows one second later.
    hub().MM->NowPlace_->object().after(1, [] { toast(T::W(575)); });  // “Park”
}

}  // namespace

void addTownPlaces(MapManager& places) {
    places.add({.id = PlaceId::MainStreet, .file = "10000_Village", .sky = PlaceEntry::skyInTown, .greeting = 447});
    places.add({.id = PlaceId::Park, .file = "10002_Park", .begin = sayParksName});
    places.add({.id = PlaceId::Harbour, .file = "10003_Port"});
    places.add(
        {.id = PlaceId::University, .file = "20000_University", .sky = PlaceEntry::skyOnCampus, .greeting = 128});
    // tellOfSeason is static, so it can stand here without a Road30016 object.
    places.add({.id = PlaceId::ChickRoad,
                .file = "30016_Road",
                .headUp = &HeadUp::roadWithHens,
                .music = Music::Adventure,
                .begin = Road30016::tellOfSeason});
    places.add({.id = PlaceId::TownRoad, .file = "30018_Road", .headUp = &HeadUp::townRoad, .music = Music::Adventure});
}
