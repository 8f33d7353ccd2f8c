#pragma once

#include <cstdint>
#include <span>
#include <string>
#include <vector>

#include "hub/floor/Telling.h"

// Furniture, by the numbers of the shop. The player owns one rank of each kind; the house caps it (furnitureCap).
struct Furniture {
    enum Kind {
        Table,
        Basin,
        Desk,
        Sofa,
        Toilet,
        Washstand,
        Bath,
        Bed,
        TV,
        Bookcase,
        Washer,
        Plant,
        Rug,
        Lamp,
        CoffeeTable,
        Wardrobe,
        KitchenIsland,
        RoommatesBed,
        RoommatesDesk,
        RoommatesBookcase,
        RoommatesLamp,
        RoommatesRug,
        RoommatesWardrobe,
        Recliner,
        RoommatesRecliner,
        LivingRoomRug,
        count
    };
};

// What even the first room has
inline constexpr int basicFurniture[]{Furniture::Basin, Furniture::Desk, Furniture::Toilet, Furniture::Bed};

inline constexpr int topHouse = 24;

Refusal whyHomeTooSmall(int firstHouse);  // for what only this house and the later ones allow

int& furnitureRank(int kind);  // that the player owns
bool furnitureAtCap(int kind);
std::int64_t furniturePrice(int rank);  // of buying this one
int furnitureGain(int kind);            // for the need that it serves, at each use

std::string furnitureName(int kind);
const char* furniturePictures(int kind);  // their family, numbered by rank, as catalogues show it
int furnitureIcon(int kind);              // of the need that it serves

std::span<const int> furnitureOffered(int house);  // the kinds that have room there, as lists show them
std::vector<int> furnitureMissing();               // what must reach its cap before the next house
