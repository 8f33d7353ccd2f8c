#pragma once

#include "engine/scene/Tween.h"

// Brings something from so far to the right to its place, wherever the layout puts that meanwhile.
Tween slideFrom(float aside, Object& thing, double seconds, Ease::Curve ease = Ease::linear);
