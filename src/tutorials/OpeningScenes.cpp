#include "tutorials/OpeningScenes.h"

#include "data/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/NeedBars.h"
#include "hub/NewGame.h"
#include "hub/TapToStart.h"
#include "ui/CStringAni.h"
#include "world/ScreenFade.h"

// The title comes out of the dark as long as the story runs.
Routine beginStory() {
    co_await hub().Panel_Black->FadeIn();
    hub().title->OpenMainPage();
    leaveOutOpeningScenes();
}

void leaveOutOpeningScenes() {
    auto& data = DataManager::Instance();
    NewGameSetting();
    data.Characterdata.isDay = 8;
    data.Goodsdata.Me_isMoney = 2'000'000;
    data.StatData.St_isHungry = hub().needs->isHungryMAX;
    data.StatData.St_isFun = hub().needs->isFunMAX;
    data.StatData.St_isClean = hub().needs->isCleanMAX;
    data.FurData.Fur_isBasin = data.FurData.Fur_isToilet = data.FurData.Fur_isDesk = data.FurData.Fur_isBed = 1;

    TutorialData& seen = data.Tutodata;
    seen.StartDone = seen.FirstDone = true;
    for (auto* lesson : {&seen.Tuto6_MoveHouse, &seen.Tuto7_PetDraw, &seen.Tuto8_PetWaer, &seen.Tuto9_Petfeed})
        lesson->fill(true);
    seen.Tuto10_PetCosWear.fill(true);
    data.SaveGameData("TutorialData.json");

    CStringAni::NowTuto = false;
    if (hub().Tuto0) hub().Tuto0->destroy();
}
