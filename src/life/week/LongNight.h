#pragma once

#include "engine/scene/Routine.h"

// Three dark seconds between two months, with a tip to read. In the real September ghosts come out.
Routine longNight();
