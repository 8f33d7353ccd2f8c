#pragma once

#include "engine/base/Vec.h"

class Graphic;

// Whether a thing of the world is seen on that spot, or what lies behind it. Pictures are clear around what they show.
bool isDrawnAt(Vec2 spot, Graphic& graphic);
