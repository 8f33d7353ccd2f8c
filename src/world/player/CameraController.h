#pragma once

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// The camera follows the player, but for open windows, and for scenes that stop it (GameManager::CameraStop) and put it
// somewhere.
class CameraController : public Component {
   public:
    void CameraPosSetting(int view);  // one of the staged views
    void AlbaCameraSetting(int job);  // the workplace of a job
    void CameraPosVec(float x, float y);

    void lateTick() override;

   private:
    Vec2 last;
};
