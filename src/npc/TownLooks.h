#pragma once

#include "figures/PersonDrawing.h"

// What the people of the town wear. The player may dress friends, and take their accessories off.
Look friendLook(int number);
Look shopkeeperLook(int number);
Look neighbourLook(int number);
Look passerByLook();
Look inUniform(Look look, int job);
