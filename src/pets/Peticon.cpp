/*
 * Keeps a front and a back picture of one pet and swaps them on its image.
 */
#include "pets/Peticon.h"

#include "economy/cells/Cells.h"
#include "engine/scene/Object.h"
#include "engine/ui/Image.h"
#include "figures/drawings/PeoplePictures.h"

void Peticon::OnlyImgSetting(const PetLook& look) {
    sides = {petPicture(look), petPicture(look, PetFrame::fromBehind)};
    showSide();
}

void Peticon::PetNumSetting(int species) { OnlyImgSetting(*speciesCell(species).pet); }

// As an index, false is 0, the front, and true is 1, the back.
void Peticon::showSide() { object().get<Image>().show(sides[fromBehind]); }

Routine Peticon::turn() {
    for (fromBehind = false;; fromBehind = !fromBehind) {
        showSide();
        co_await realSeconds(1);
    }
}
