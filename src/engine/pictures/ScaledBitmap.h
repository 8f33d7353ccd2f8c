#pragma once

#include "engine/pictures/Atlas.h"

// The same picture in another size, smooth in both directions
Bitmap scaled(const Bitmap& bitmap, int width, int height);
