#pragma once

#include "engine/scene/Component.h"

// What is tapped on and on through, at leisure. It answers when the finger comes down, because it types on meanwhile.
// Whoever taps on finds out late that it's gone.
class ToRead final : public Component {};
