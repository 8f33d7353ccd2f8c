/*
 * Shows either the picture of a pet or, when given null, a paw; one of the two is visible.
 */
#include "pets/PetPlace.h"

#include "economy/cells/Cells.h"
#include "engine/scene/Binder.h"
#include "engine/ui/Image.h"
#include "figures/drawings/PeoplePictures.h"

void PetPlace::bind(Binder& b) {
    b("Figure", figure);
    b("Paw", paw);
}

void PetPlace::show(const PetData* pet) {
    paw->setShown(!pet);
    figure->setShown(pet);
    if (pet) figure->get<Image>().show(petPicture(lookOf(*pet)));
}
