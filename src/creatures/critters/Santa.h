#pragma once

#include "engine/scene/Object.h"

// Who waits at home after work or class in the real December and January
inline Ref<Object> santaAtHome;

// It doesn't wait for whoever goes out.
inline void sendSantaAway() {
    if (santaAtHome) santaAtHome->destroy();
}
