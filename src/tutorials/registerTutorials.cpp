#include "data/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "tutorials/Guide.h"
#include "ui/Stage.h"

void registerTutorials(ControllCenter& hub) {
    hub.guide = hub.manager<Guide>();

    constexpr std::pair<int, bool TutorialData::*> screenGuides[]{{26, &TutorialData::ShortTuto_Cos},
                                                                  {27, &TutorialData::ShortTuto_Info},
                                                                  {28, &TutorialData::ShortTuto_Specup},
                                                                  {29, &TutorialData::ShortTuto_Quest},
                                                                  {64, &TutorialData::ShortTuto_FirstLov}};
    for (auto [code, seen] : screenGuides)
        hub.stage->after(code, [seen] {
            DataManager::Instance().Tutodata.*seen = true;
            DataManager::Instance().SaveGameData("TutorialData.json");
        });
}
