/*
 * A component with two calls, one starting from an object and one from a point, both marked
 * NOT_BUILT.
 */
#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"
#include "engine/Vec.h"

// Icons that fly to their counter.
class ItemAcquireFx : public Component {
   public:
    void SpawnItems(int count, int kind, int uid, Object& from) { NOT_BUILT(); }
    void StartExplosion(int kind, int uid, Vec2 from, Vec2 to, float range) { NOT_BUILT(); }
};
