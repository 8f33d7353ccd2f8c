#pragma once

#include "engine/pictures/Pictures.h"
#include "engine/scene/Animator.h"
#include "figures/drawings/BirdDrawing.h"
#include "figures/ways/Walker.h"

// A bird in the world, which flies above its cell. It is drawn on the sprite "picture" of its figure.
class BirdFigure : public Component {
   public:
    void wear(int look);

    Ref<Animator> anim;

    void bind(Binder& b) override;

   protected:
    Ref<Walker> walker;
    std::array<PictureHandle, BirdDrawing::frames> frames;

   private:
    void show(int frame);

    Ref<class Sprite> picture;
    int frame = 0;
};
