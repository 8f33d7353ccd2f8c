#include "data/DataManager.h"
#include "engine/Templates.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "tutorials/FeatureTutorials.h"
#include "tutorials/Guide.h"
#include "tutorials/Tutorial0.h"
#include "tutorials/Tutorial2.h"
#include "ui/Stage.h"
#include "world/MapManager.h"

void registerTutorials(ControllCenter& hub) {
    templates().component<Tutorial0>();
    hub.guide = hub.manager<Guide>();
    hub.tutorials = hub.manager<FeatureTutorials>();
    hub.guide->listen([guide = hub.tutorials](Event event, int) { return event == Event::Started && guide->resume(); });
    hub.MM->behaviour("30001_Home", &MapManager::_Myhome);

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
