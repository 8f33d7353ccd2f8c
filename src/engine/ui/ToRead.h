#pragma once

#include "engine/scene/Component.h"

// What is tapped on and on through, at leisure. Whoever does so finds out late that it's gone.
class ToRead final : public Component {};
