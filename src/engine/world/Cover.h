#pragma once

#include "engine/scene/Component.h"

// Nothing that lies behind the ground of its object can be tapped through it.
class Cover final : public Component {};
