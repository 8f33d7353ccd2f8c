#include "data/T.h"
#include "engine/App.h"
#include "engine/Log.h"
#include "engine/ui/Text.h"

int main() try {
    setTextSource(T::byKey);
    App game;
    game.run();
} catch (const std::exception& error) {
    logError(error.what());
    return 1;
}
