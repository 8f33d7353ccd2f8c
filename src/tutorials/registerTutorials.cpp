#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/Guide.h"
#include "hub/floor/Things.h"
#include "life/skillup/SkillUpDraws.h"
#include "tutorials/Pointing.h"
#include "tutorials/hometown/HometownPlaces.h"
#include "tutorials/hometown/Tutorial2.h"
#include "tutorials/lessons/FeatureTutorials.h"
#include "tutorials/lessons/ScreenGuides.h"
#include "tutorials/opening/Tutorial0.h"
#include "tutorials/opening/Tutorial3.h"
#include "tutorials/prologue/Prologue.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"

namespace {

// Steps that are taken in passing: a heart went into studying; potions were brewed or drunk; a piece got
// one more rank; a friend was courted.
bool noteProgress(Event event, int number) {
    constexpr int brewPotions = 1, drinkPotion = 2;
    if (event == Event::HeartSpent && Draw{number} == Draw::Study && saved().Questdata.TutoQuest_0_Step == 0)
        ++change(saved().Questdata).TutoQuest_0_EX;
    if (event == Event::PotionsBrewed && saved().Questdata.TutoQuest_3_Step == brewPotions)
        change(saved().Questdata).TutoQuest_3_EX += number;
    if (event == Event::ItemUsed && contains(Potion_num, number) && saved().Questdata.TutoQuest_3_Step == drinkPotion)
        ++change(saved().Questdata).TutoQuest_3_EX;
    if (event == Event::Enhanced && saved().Questdata.TutoQuest_4_Step == number)
        ++change(saved().Questdata).TutoQuest_4_EX;
    constexpr std::array courting{Event::MessageAnswered, Event::GiftSent, Event::RingGiven};  // by step
    const int step = saved().Questdata.TutoQuest_2_Step;
    if (step >= 0 && step < std::ssize(courting) && event == courting[step] && number >= Friend::Nora)
        ++change(saved().Questdata).TutoQuest_2_EX;
    return false;
}

}  // namespace

void registerTutorials(ControllCenter& hub) {
    templates().component<Tutorial0>();
    templates().component<ObjArrow>();
    hub.MM->behaviour("30001_Home", &MapManager::_Myhome);
    hub.MM->behaviour("30002_Subway", &MapManager::_Subway);
    hub.prologue = hub.manager<Prologue>();
    hub.tutorials = hub.manager<FeatureTutorials>();
    hub.guide->listen(*hub.tutorials, noteProgress);
    hub.guide->listen(*hub.tutorials, explainScreen);

    constexpr std::pair<int, bool TutorialData::*> screenGuides[]{{26, &TutorialData::ShortTuto_Cos},
                                                                  {27, &TutorialData::ShortTuto_Info},
                                                                  {28, &TutorialData::ShortTuto_Specup},
                                                                  {29, &TutorialData::ShortTuto_Quest},
                                                                  {64, &TutorialData::ShortTuto_FirstLov}};
    for (auto [code, seen] : screenGuides)
        hub.stage->after(code, [seen] {
            saved().Tutodata.*seen = true;
            save(saved().Tutodata);
        });
    addHometownPlaces(*hub.MM);
}
