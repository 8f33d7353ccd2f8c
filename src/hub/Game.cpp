#include "hub/Game.h"

#include "data/DataManager.h"
#include "data/T.h"
#include "engine/App.h"
#include "engine/Scene.h"
#include "engine/ui/Text.h"
#include "hub/ControllCenter.h"
#include "hub/Features.h"
#include "hub/OldTestData.h"
#include "hub/StartUp.h"
#include "world/PeoplePictures.h"

Game::Game() {
    clearOldTestData();
    registerPeoplePictures(app().catalogue());
    setTextSource(T::byKey);
    hub = scene().root().add("ControllCenter").add<ControllCenter>();
    registerFeatures(*hub);
    scene().each(Phase::End, [] { DataManager::Instance().writeMarked(); });
    app().whenPaused = [] { DataManager::Instance().finishWriting(); };
}

// Everything ends while the hub still stands: whoever puts something back needs it.
Game::~Game() {
    scene().root().hide();
    if (hub) hub->object().destroy();
    DataManager::close();
}

void Game::open() { hub->manager<StartUp>().Start(); }
