#include <SDL_messagebox.h>

#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "hub/Game.h"
#include "online/service/ServerLink.h"

int main() try {
    const ServerLink server;
    App app;
    Game game;
    game.open();
    app.run();
} catch (const std::exception& error) {
    logError(error.what());
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Dandelion Days", error.what(), nullptr);
    return 1;
}
