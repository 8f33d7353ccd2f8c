#include "tutorials/HomeLessons.h"

#include "data/save/DataManager.h"
#include "economy/Pantry.h"
#include "engine/base/NotBuilt.h"
#include "hub/ControllCenter.h"
#include "hub/Guide.h"
#include "life/activities/SelectControll.h"
#include "life/skillup/SkillUpDraws.h"
#include "quests/GuideBubbles.h"

namespace {

bool underWay(const std::array<bool, 2>& lesson) { return lesson[0] && !lesson[1]; }

// The meal that the bird has asked for is of a new recipe, as long as there is one.
void cookSomethingNew() {
    const int recipe = Pantry::GetRandomRecipe_fun();
    hub().SC_->meal = {std::max(recipe, 0), recipe >= 0};
}

void countDraw(Draw draw) {
    constexpr int drawsAskedFor = 4, heartsUsed = 13, sideGuide = 2;
    if (draw == Draw::Study && saved().Questdata.TutoQuest_0_Step == 0) ++change(saved().Questdata).TutoQuest_0_EX;
    if (!underWay(saved().Tutodata.Tuto_SpecUp) || saved().Tutodata.Tuto_SpecUpEX >= drawsAskedFor) return;
    ++change(saved().Tutodata).Tuto_SpecUpEX;
    hub().guides->QuestSetting(heartsUsed, sideGuide);
}

bool hear(Event event, int number) {
    const bool birdsMeal = number == Activity::cooking && underWay(saved().Tutodata.Tuto_FoodRecipe);
    if (event == Event::ActivityBegan && birdsMeal) cookSomethingNew();
    if (event == Event::ActivityEnded && birdsMeal) NOT_BUILT();  // the bird tastes it, and the lesson is over
    if (event == Event::DailyQuestsRewarded && underWay(saved().Tutodata.Tuto_Quest))
        NOT_BUILT();  // the bird takes it from here with Tuto_Quest2, and shows the tickets with its own reward
    if (event == Event::HeartSpent) countDraw(Draw{number});
    return false;
}

}  // namespace

void listenToHomeLessons(Component& owner) { guide().listen(owner, hear); }
