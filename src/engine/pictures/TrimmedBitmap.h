#pragma once

#include "engine/pictures/Atlas.h"

// Cuts off what is clear around a drawing, but for one pixel, and tells where the rest lies on the whole picture: in
// parts of its size, from its middle.
Rect trim(Bitmap& bitmap);
