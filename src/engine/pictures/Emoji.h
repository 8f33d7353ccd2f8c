#pragma once

#include <string_view>

#include "engine/pictures/Atlas.h"

// A square picture of an emoji, this many pixels wide; empty when there is no such emoji. Safe to call from several
// threads.
Bitmap emojiBitmap(std::string_view emoji, int pixels);
