#include "engine/Log.h"

int main() { logInfo("Dandelion Days " GAME_VERSION); }
