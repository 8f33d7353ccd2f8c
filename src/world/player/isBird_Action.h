#pragma once

#include "figures/BirdFigure.h"

// The bird that shares the player's life. It flies after the player, and hops now and then when nothing happens.
class isBird_Action : public BirdFigure {
   public:
    void BirdCosSetting(bool manual);  // what the player chose; or, not by hand, perhaps another of its looks
    std::vector<PictureHandle> AnimImgList() const;  // in flight, for panels that show it

    void StartPetMove(Path path);  // after the player
    void StopPetMove();
    Routine flyTo(Cell cell);  // for scenes
    void joinPlayer();         // at once
    bool flies() const { return walker->goal().has_value(); }

    bool BirdStop = false;  // it follows nobody

    void bind(Binder& b) override;
    void tick() override;

   private:
    Routine PetMovePath(Path path);
    void rest();

    AnimationNumbers pose;
    double posed = 0;  // for how long
};
