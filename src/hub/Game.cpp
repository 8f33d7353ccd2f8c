#include "hub/Game.h"

#include "data/save/DataManager.h"
#include "data/texts/T.h"
#include "engine/platform/App.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Text.h"
#include "figures/drawings/PeoplePictures.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/SaveNotices.h"
#include "hub/start/OldTestData.h"
#include "hub/start/StartUp.h"

Game::Game() {
    clearOldTestData();
    registerPeoplePictures(app().catalogue());
    setTextSource(T::byKey);
    hub = scene().root().add("ControllCenter").add<ControllCenter>();
    registerFeatures(*hub);
    scene().each(Phase::End, [] { saved().writeMarked(); });
    app().whenPaused = [] { saved().finishWriting(); };
    app().mayClose = SaveNotices::mayClose;
}

// Everything ends while the hub still stands: whoever puts something back needs it.
Game::~Game() {
    scene().root().hide();
    if (hub) hub->object().destroy();
    DataManager::close();
}

void Game::open() { hub->manager<StartUp>().Start(); }
