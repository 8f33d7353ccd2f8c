#pragma once

#include "engine/scene/Component.h"

// What a game brings up to be tapped at once, and not for long. It is caught when the finger comes down.
class ToCatch final : public Component {};
