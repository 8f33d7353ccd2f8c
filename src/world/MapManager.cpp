/*
 * Builds a place in the world layer, then adds the behaviour registered under its name, if there
 * is one.
 */
#include "world/MapManager.h"

#include "engine/Templates.h"
#include "engine/ui/Canvas.h"
#include "world/Place.h"

Place& MapManager::create(const std::string& name) {
    Object& root = templates().create(name, layer("world"));
    Place& place = root.add<Place>();
    if (auto add = behaviours.find(name)) (*add)(root);
    return place;
}
