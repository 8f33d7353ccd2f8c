#include "engine/App.h"
#include "engine/Log.h"
#include "hub/Game.h"

int main() try {
    App app;
    Game game;
    game.open();
    app.run();
} catch (const std::exception& error) {
    logError(error.what());
    return 1;
}
