#pragma once

#include "engine/scene/Object.h"

class GridControll;

// The talk of the two who sit at one piece of furniture: some ten seconds, unless one of them leaves. Afterwards both
// go on with their day. The player has no part in a talk of two others, and is left alone by it.
Routine Cor_withTalk(Ref<GridControll> piece);
