/*
 * Opens the title page in the dark and puts the save into the state in which the daily round
 * begins: day 8, money, full needs, four pieces of furniture and finished lessons.
 * NewGameSetting() runs first, so the values set after it are the ones that stay.
 */
#include "tutorials/OpeningScenes.h"

#include "data/save/DataManager.h"
#include "hub/ControllCenter.h"
#include "hub/floor/Acting.h"
#include "hub/hud/NeedBars.h"
#include "hub/start/NewGame.h"
#include "hub/start/TapToStart.h"
#include "ui/scenes/CStringAni.h"

// The title comes out of the dark as long as the story runs.
Routine beginStory() {
    co_await toBlack();
    hub().title->OpenMainPage();
    leaveOutOpeningScenes();
}

void leaveOutOpeningScenes() {
    NewGameSetting();
    saved().Characterdata.isDay = 8;
    saved().Goodsdata.Me_isMoney = 2'000'000;
    saved().StatData.St_isHungry = hub().needs->isHungryMAX;
    saved().StatData.St_isFun = hub().needs->isFunMAX;
    saved().StatData.St_isClean = hub().needs->isCleanMAX;
    saved().FurData.Fur_isBasin = saved().FurData.Fur_isToilet = saved().FurData.Fur_isDesk =
        saved().FurData.Fur_isBed = 1;

    TutorialData& seen = saved().Tutodata;
    seen.StartDone = seen.FirstDone = true;
    // With these four and the next one filled, FeatureTutorials::resume() finds no scene to go on
    // with, and remind() nothing for place 0.
    for (auto* lesson : {&seen.Tuto6_MoveHouse, &seen.Tuto7_PetDraw, &seen.Tuto8_PetWaer, &seen.Tuto9_Petfeed})
        lesson->fill(true);
    seen.Tuto10_PetCosWear.fill(true);
    save(saved().Tutodata);

    CStringAni::NowTuto = false;
    if (hub().Tuto0) hub().Tuto0->destroy();
}
