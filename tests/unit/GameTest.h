#pragma once

#include <gtest/gtest.h>

#include "TestFolder.h"
#include "data/save/SavedGame.h"
#include "data/texts/TextSetting.h"
#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "engine/scene/Scene.h"
#include "hub/ControllCenter.h"
#include "hub/Game.h"

// The game with all its managers, as a new player finds it. No page is open.
struct GameTest : testing::Test {
    TestFolder folder;
    std::optional<App> app;
    std::optional<Game> game;

    GameTest() {
        setDataFolder(folder.path);
        app.emplace(App::Fixed{});
        TextSetting::TextFirstSetting();
        game.emplace();
        loadSavedGame();
    }

    void run(double seconds) {
        for (double left = seconds; left > 0; left -= Clock::tick) app->tick();
    }
};
