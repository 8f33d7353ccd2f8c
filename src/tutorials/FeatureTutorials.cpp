/*
 * Decides from the saved tutorial flags which scene to pick up again and which reminder bubbles to
 * set. resume() starts at most one scene and tells whether it did, while remind() sets at most one
 * bubble for a place. Neither changes a flag itself.
 */
#include "tutorials/FeatureTutorials.h"

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "quests/GuideBubbles.h"
#include "ui/scenes/Stage.h"

namespace {

const TutorialData& seen() { return saved().Tutodata; }

}  // namespace

bool FeatureTutorials::resume() {
    if (!seen().Tuto6_MoveHouse[0]) TutoMoveHouse();
    else if (seen().Tuto6_MoveHouse[1] && !seen().Tuto7_PetDraw[0]) TutoPetSet();
    else if (seen().Tuto8_PetWaer[0] && !seen().Tuto8_PetWaer[1]) PetSetComplete();
    else if (seen().Tuto9_Petfeed[0] && !seen().Tuto9_Petfeed[1]) stage().play(Cor_PetCosWear(63));
    else if (seen().Tuto10_PetCosWear[1] && !seen().Tuto10_PetCosWear[2]) PetCosFinish();
    else return false;
    return true;
}

// The first that is due in each place
void FeatureTutorials::remind() {
    struct Reminder {
        bool due;
        int guide, place;
    };
    const Reminder reminders[]{
        {!seen().Tuto6_MoveHouse[1], 0, 0},
        {!seen().Tuto7_PetDraw[1], 1, 0},
        {!seen().Tuto8_PetWaer[0], 6, 0},
        {!seen().Tuto9_Petfeed[0], 7, 0},
        {!seen().Tuto10_PetCosWear[0], 8, 0},
        {!seen().Tuto10_PetCosWear[1], 9, 0},
        {seen().Tuto_FoodRecipe[0] && !seen().Tuto_FoodRecipe[1], 11, 2},
        {seen().Tuto_SpecUp[0] && !seen().Tuto_SpecUp[1], 13, 2},
        {seen().Tuto_SpecUp[1] && !seen().Tuto11_GradeGet[0], 10, 2},
        {seen().Tuto_Quest[0] && !seen().Tuto_Quest[1], 15, 5},
    };
    // Entries of one place stand together, so comparing with the last place is enough. With no
    // flag set, guide 0 is set for place 0, the next five are due but skipped, and the last four
    // are not due.
    int last = -1;
    for (auto [due, guide, place] : reminders)
        if (due && place != last) hub().guides->QuestSetting(guide, last = place);
}
