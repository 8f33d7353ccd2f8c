#pragma once

#include "engine/pictures/Pictures.h"
#include "engine/scene/Animator.h"
#include "figures/BirdDrawing.h"
#include "figures/Walker.h"

class Sprite;

// The bird that shares the player's life. It flies after the player, and hops now and then when nothing happens.
class isBird_Action : public Component {
   public:
    void BirdCosSetting(bool manual);  // what the player chose; or, not by hand, perhaps another of its looks
    std::vector<PictureHandle> AnimImgList() const;  // in flight, for panels that show it

    void StartPetMove(Path path);  // after the player
    void StopPetMove();
    Routine flyTo(Cell cell);  // for scenes
    void joinPlayer();         // at once

    bool BirdStop = false;  // it follows nobody
    Ref<Animator> anim;

    void bind(Binder& b) override;
    void tick() override;

   private:
    Routine PetMovePath(Path path);
    void show(int frame);
    void rest();

    Ref<Walker> walker;
    Ref<Sprite> picture;
    std::array<PictureHandle, BirdDrawing::frames> frames;
    int frame = 0;
    AnimationNumbers pose;
    double posed = 0;  // for how long
};
