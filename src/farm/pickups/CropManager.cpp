/*
 * Lays a find on each garden bed that has a crop but no find on it yet, so calling it again adds
 * no duplicates.
 */
#include "farm/pickups/CropManager.h"

#include "farm/pickups/Finds.h"

void CropManager::CropManagerSetting() {
    for (int bed = 0; bed < std::ssize(CropGet); ++bed) {
        if (CropObj[bed] || CropGet[bed] == empty) continue;
        Object& spot = *object().children().at(bed);
        CropObj[bed] = growInGarden(spot, spot.worldPosition(), bed);
    }
}
