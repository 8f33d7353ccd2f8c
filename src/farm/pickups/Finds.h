#pragma once

// What lies about in the places. Each is put at a spot of the world, and goes with its place.

#include "engine/scene/Object.h"

void growMushroom(Object& forest, Vec2 where, int item);  // is counted there, and handed over at home
void dropLitter(Object& street, Vec2 where);
void layEgg(Object& place, Vec2 where);                  // for the egg harvest, or with a prize on the road
Object& layProduce(Object& farm, Vec2 where, int slot);  // of the animal in that slot
Object& growInGarden(Object& garden, Vec2 where, int bed);

void tellOfFind(int item, int icon, Object& from);  // its name in a bubble, and it flies to the bag
