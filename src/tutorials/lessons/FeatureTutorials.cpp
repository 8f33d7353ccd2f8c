/*
 * Hands each event of the guide to the lessons, and reminds the player of open tasks. The hearOf
 * functions are asked in turn until one returns true, so a lesson begun by an earlier one keeps
 * the event from the rest. Event::Started goes to the resume functions instead, and nothing is
 * passed on while NowTuto is set.
 */
#include "tutorials/lessons/FeatureTutorials.h"

#include "quests/GuideBubbles.h"
#include "tutorials/lessons/Lesson.h"
#include "tutorials/lessons/ScreenGuides.h"

namespace {

// Asks for the first due task only, so the order of the list is its priority: with
// Tuto6_MoveHouse[1] set and Tuto7_PetDraw[1] not, DrawAPet wins over the later entries.
void remindOfFirst(std::initializer_list<std::pair<bool, Advice>> tasks) {
    for (const auto& [due, task] : tasks)
        if (due) return askTo(task);
}

}  // namespace

// No lesson comes between the scenes of the prologue, or before a graduation that is taken up again.
void FeatureTutorials::created() {
    guide().listen(*this, [](Event event, int number) {
        if (CStringAni::NowTuto) return false;
        if (event == Event::Started)
            return !saved().Characterdata.RunOver && (resumeNewRunStory() || resumePetLesson());
        return hearOfPets(event, number) || hearOfMornings(event, number) || hearOfOutings(event, number) ||
               explainScreen(event, number);
    });
}

void FeatureTutorials::Tuto_Item() { teach(Cor_Item()); }

void FeatureTutorials::remind() {
    remindOfFirst({{!seen().Tuto6_MoveHouse[1], Advice::FurnishOrMove},
                   {!seen().Tuto7_PetDraw[1], Advice::DrawAPet},
                   {!seen().Tuto8_PetWaer[0], Advice::TakeThePetAlong},
                   {!seen().Tuto9_Petfeed[0], Advice::FillTheBowl},
                   {!seen().Tuto10_PetCosWear[0], Advice::DrawAPetCostume},
                   {!seen().Tuto10_PetCosWear[1], Advice::DressThePet}});
    remindOfFirst({{underWay(seen().Tuto_FoodRecipe), Advice::Cook},
                   {underWay(seen().Tuto_SpecUp), Advice::UseHearts},
                   {seen().Tuto_SpecUp[1] && !seen().Tuto11_GradeGet[0], Advice::GetGoodGrades}});
    if (underWay(seen().Tuto_Quest)) askTo(Advice::DoTheQuests);
}
