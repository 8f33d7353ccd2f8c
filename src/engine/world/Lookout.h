#pragma once

#include <optional>

#include "engine/base/Vec.h"
#include "engine/drawing/SceneDrawing.h"

// The foremost picture at a spot of the world, as it is drawn now, of those that are wanted. Pictures are clear around
// what they show.
std::optional<WorldPart> seenAt(
    const Object& world, Vec2 spot, const std::function<bool(const WorldPart&)>& wanted = [](auto&) { return true; });
