#pragma once

#include "engine/world/Sprite.h"

// What a sprite's picture covers around its object, in cells
Rect areaOf(const Sprite& sprite, const Picture& picture);
