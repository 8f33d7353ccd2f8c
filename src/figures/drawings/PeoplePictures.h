#pragma once

#include "engine/pictures/Pictures.h"
#include "figures/drawings/BirdDrawing.h"
#include "figures/drawings/PersonDrawing.h"
#include "figures/drawings/PetDrawing.h"

class Catalogue;

// Who draws those who live in town
const PersonDrawing& people();
const PetDrawing& pets();
const BirdDrawing& birds();

// Frames of a pet that panels show
namespace PetFrame {
inline constexpr int begs = 8, leaps = 10, crouches = 12, fromBehind = 18;
}

// And of a person. Each makes a motion together with the next.
namespace PersonFrame {
inline constexpr int stands = 0, works = 4, waves = 18, cheers = 20;
}

PictureHandle personPicture(const Look& look, int frame = PersonFrame::stands);
PictureHandle petPicture(const PetLook& look, int frame = 0);  // of its animations
PictureHandle headPicture(const Look& look);
PictureHandle handPicture(int skin);

// Leads the catalogue's families of hair, clothes, accessories, faces, pets and birds to them.
void registerPeoplePictures(Catalogue& catalogue);
