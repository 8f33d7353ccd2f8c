#include "engine/App.h"
#include "engine/Log.h"

int main() try {
    App game;
    game.run();
} catch (const std::exception& error) {
    logError(error.what());
    return 1;
}
