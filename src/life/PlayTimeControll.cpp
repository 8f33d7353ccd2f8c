#include "life/PlayTimeControll.h"

#include "engine/Web.h"

bool PlayTimeControll::NetworkCheck() { return web().reachable(); }
