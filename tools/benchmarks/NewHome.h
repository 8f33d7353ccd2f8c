#pragma once

#include <filesystem>

#include "engine/platform/App.h"
#include "engine/platform/DataFolder.h"
#include "hub/Game.h"

// A game that stands at home without a lesson, in a folder that goes with it
class NewHome {
    struct Folder {
        const std::filesystem::path path = "/dev/shm/dandelion-bench";
        Folder() { setDataFolder(path); }
        ~Folder() { std::filesystem::remove_all(path); }
    } folder;

   public:
    explicit NewHome(int house = 0);

    void play(double seconds);

    App app{App::Fixed{}};
    Game game;
};
