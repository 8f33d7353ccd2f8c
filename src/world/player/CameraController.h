#pragma once

#include "engine/base/Vec.h"
#include "engine/scene/Component.h"

// The camera follows the player, but for open windows, and for scenes that stop it (GameManager::CameraStop) and put it
// somewhere. At home it rests on the player's storey, clear of the buttons around it. At work and in class it keeps the
// room clear of the card.
class CameraController : public Component {
   public:
    void CameraPosSetting(int view);  // one of the staged views
    void AlbaCameraSetting(int job);  // the workplace of a job
    void CameraPosVec(float x, float y);
    static Vec2 viewAtHome();

    void lateTick() override;

   private:
    Vec2 clearOfCard() const;
    Rect workroom() const;

    Vec2 last;
    bool besideCard = false;  // a shift, a class or an exam is on
};
