#pragma once

#include "engine/drawing/DrawList.h"

// The picture that a draw list makes, without a window or a graphics card. SDL's own software renderer leaves gaps
// between tiles and doesn't smooth what it scales.
Bitmap snapshot(const DrawList& list, Colour background);
