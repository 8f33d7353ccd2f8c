#include <SDL_messagebox.h>

#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "hub/Game.h"

int main() try {
    App app;
    Game game;
    game.open();
    app.run();
} catch (const std::exception& error) {
    logError(error.what());
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Dandelion Days", error.what(), nullptr);
    return 1;
}
