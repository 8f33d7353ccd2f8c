#include "tutorials/lessons/FeatureTutorials.h"

#include "quests/GuideBubbles.h"
#include "tutorials/lessons/Lesson.h"

// No lesson comes between the scenes of the prologue.
void FeatureTutorials::created() {
    guide().listen(*this, [](Event event, int number) {
        if (CStringAni::NowTuto) return false;
        if (event == Event::Started) return resumePetLesson();
        return hearOfPets(event, number) || hearOfMornings(event, number) || hearOfOutings(event, number);
    });
}

void FeatureTutorials::Tuto_Item() { teach(Cor_Item()); }

// The first that is due in each place
void FeatureTutorials::remind() {
    struct Due {
        bool due;
        int guide, place;
    };
    const Due reminders[]{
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
    int last = -1;
    for (auto [due, guide, place] : reminders)
        if (due && place != last) hub().guides->QuestSetting(guide, last = place);
}
