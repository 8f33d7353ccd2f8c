#include "hub/start/DriftingSky.h"

#include "engine/scene/Binder.h"
#include "engine/scene/Scene.h"

void DriftingSky::bind(Binder& b) { b("image", images); }

// One that has left the view goes on behind the others.
void DriftingSky::tick() {
    constexpr float moveSpeed = 0.5f, imageWidth = 18, resetPositionX = -36;
    for (auto& image : images) {
        float x = image->position().x - moveSpeed * static_cast<float>(scene().clock.delta());
        if (x <= resetPositionX) x += imageWidth * static_cast<float>(images.size());
        image->setPosition({x, image->position().y});
    }
}
