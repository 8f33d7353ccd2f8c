#include "data/save/DataManager.h"
#include "data/tables/ItemLists.h"
#include "engine/scene/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/Guide.h"
#include "hub/floor/Things.h"
#include "tutorials/FeatureTutorials.h"
#include "tutorials/HomeLessons.h"
#include "tutorials/HometownPlaces.h"
#include "tutorials/ScreenGuides.h"
#include "tutorials/Tutorial0.h"
#include "tutorials/Tutorial2.h"
#include "ui/scenes/Stage.h"
#include "world/travel/MapManager.h"

namespace {

void addFeatureTutorials(Stage& stage, Ref<FeatureTutorials> tutorials) {
    stage.after({{4, 57}, {5, 58}}, [tutorials](int step) { return tutorials->Cor_MoveHouse(step); });
    stage.after({{6, 60}}, [tutorials](int step) { return tutorials->Cor_PetSet(step); });
    stage.after({{7, 62}}, [tutorials](int step) { return tutorials->Cor_PetSetComplete(step); });
    stage.after({{8, 64}}, [tutorials](int step) { return tutorials->Cor_PetCosWear(step); });
    stage.after({{9, 66}, {10, 67}}, [tutorials](int step) { return tutorials->Cor_PetCosFinish(step); });
    stage.after({{11, 1}, {12, 2}, {13, 3}, {14, 5}},
                [tutorials](int step) { return tutorials->Cor_FoodRecipe(step); });
    stage.after({{15, 1}, {16, 2}, {17, 3}}, [tutorials](int step) { return tutorials->Cor_SpecUp(step); });
    stage.after({{30, 1}, {31, 2}, {32, 3}}, [tutorials](int step) { return tutorials->StroyTuto_RegFirst(step); });
    stage.after({{33, 1}}, [tutorials](int step) { return tutorials->Cor_Potion(step); });
    stage.after({{35, 1}}, [tutorials](int step) { return tutorials->Cor_Item(step); });
    stage.after({{36, 1}, {37, 2}, {38, 3}}, [tutorials](int step) { return tutorials->Cor_Quest(step); });
    stage.after({{44, 1}}, [tutorials](int step) { return tutorials->Cor_Weapon(step); });
    stage.after({{65, 1}, {66, 2}, {67, 3}}, [tutorials](int step) { return tutorials->Cor_Univ(step); });
    stage.after(18, [tutorials] { tutorials->Tuto_SpecUp2_1(); });
    stage.after(19, [tutorials] { tutorials->Tuto_getGrade2_1(); });
    stage.after(40, [tutorials] { tutorials->Tuto_Quest2_1(); });
    stage.after(68, [tutorials] { tutorials->Tuto_club2(); });
}

// Steps that are taken in passing: the reward for the first grades was seen; a potion was drunk; a piece got
// one more rank; a friend was courted.
bool noteProgress(Event event, int number) {
    constexpr int drinkPotion = 2;
    const auto& grades = saved().Tutodata.Tuto11_GradeGet;
    if (event == Event::RewardClosed && grades[0]) change(saved().Tutodata).Tuto11_GradeGet[1] = true;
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
    hub.tutorials = hub.manager<FeatureTutorials>();
    hub.guide->listen(*hub.tutorials,
                      [guide = hub.tutorials](Event event, int) { return event == Event::Started && guide->resume(); });
    hub.guide->listen(*hub.tutorials, noteProgress);
    hub.guide->listen(*hub.tutorials, explainScreen);
    listenToHomeLessons(*hub.tutorials);
    hub.MM->behaviour("30001_Home", &MapManager::_Myhome);
    addFeatureTutorials(*hub.stage, hub.tutorials);
    hub.stage->after(21, [&hub] { return hub.MM->_Myhome->takeAllowance(); });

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
