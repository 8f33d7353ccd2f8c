#pragma once

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// The camera follows the player, but for open windows, and for scenes that stop it (GameManager::CameraStop) and put it
// somewhere. At home it keeps the storey clear of the buttons around it, at work and in class the room clear of the
// card.
class CameraController : public Component {
   public:
    void CameraPosSetting(int view);  // one of the staged views
    void AlbaCameraSetting(int job);  // the workplace of a job
    void CameraPosVec(float x, float y);

    void lateTick() override;

   private:
    static float liftAtHome();
    Vec2 clearOfCard() const;
    Rect workroom() const;

    Vec2 last;
    bool besideCard = false;  // a shift, a class or an exam is on
    float lift = 0, late = 0;
};
