#pragma once

#include "engine/scene/Object.h"

// Which mushrooms are out, as items: one for the season and one for how rested the player is
int seasonMushroom();
int energyMushroom();
bool isRested();

// Usually ten to fifteen, and at least three of each kind
enum class Harvest { Usual, OnEverySpot };
void SpawnMushrooms(Harvest harvest, Object& wildlife, std::vector<Vec2> spots);
