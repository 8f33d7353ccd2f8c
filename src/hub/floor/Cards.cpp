/*
 * Puts each achievement card once on the waiting list NowGetOTL, and calls on the card window when
 * something waits there.
 */
#include "hub/floor/Cards.h"

#include "data/save/DataManager.h"
#include "data/tables/Ids.h"
#include "endings/OTLWindow.h"
#include "hub/ControllCenter.h"

bool earned(int card) {
    const AlbumData& album = saved().Albumdata;
    return contains(album.OTL, card) || contains(album.NowGetOTL, card);
}

void award(int card) {
    if (!earned(card)) change(saved().Albumdata).NowGetOTL.push_back(card);
}

// Every milestone reached is awarded, not just the highest: in the fishing example a count of 60
// brings 172 and 173.
void award(std::int64_t count, std::span<const Milestone> milestones) {
    for (const auto& [atLeast, card] : milestones)
        if (count >= atLeast) award(card);
}

void showCards() {
    if (!saved().Albumdata.NowGetOTL.empty()) hub().OTL_->OTLOnSetting();
}
