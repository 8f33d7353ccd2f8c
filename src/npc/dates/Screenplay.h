#pragma once

// All that the screenplays of the dates speak of. Only their own files include it.

#include "hub/floor/Acting.h"
#include "hub/floor/Things.h"
#include "npc/EmtyNPC.h"
#include "npc/dates/Date.h"
#include "npc/dates/Dates.h"
#include "npc/dates/ObjItem.h"
#include "ui/scenes/Stage.h"
#include "world/places/RealUnivControll.h"
#include "world/places/Road10000.h"

using enum Feeling;
using enum Stance;

// Families of pictures, for what somebody holds
inline constexpr std::string_view Food = "FoodSprite", Goods = "ItemSprite", Thing = "ItemSprite2";

namespace Snack {
inline constexpr int HotDog = 1, Salad = 5, Cake = 11, Coffee = 13, Burger = 25, Doughnut = 46, RiceBall = 70;
}  // namespace Snack

// The camera's staged views
namespace Shot {
inline constexpr int Lawn = 15, PetCentre = 16, CornerShop = 17, Concert = 18, Classroom = 19;
}  // namespace Shot
