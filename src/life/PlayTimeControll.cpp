/*
 * Tells whether the network can be reached, by asking the web platform.
 */
#include "life/PlayTimeControll.h"

#include "engine/platform/Web.h"

bool PlayTimeControll::NetworkCheck() { return web().reachable(); }
