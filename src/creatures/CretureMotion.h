#pragma once

#include "engine/scene/Object.h"
#include "figures/ways/PathFinder.h"

// A creature that strolls about the spot where it was put down, at home or on the farm. It minds nobody.
class CretureMotion : public Component {
   public:
    int UID = 0;
    void FirstSetting();  // once it has its number and its place

    void carry(int load);  // of MapSprite, on its back
    void PoolSetting(bool swims);

    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine MainLoop();

    std::optional<Cell> startPos;
    Running strolling;
    Ref<class CreatureFigure> figure;
    Ref<class Walker> walker;
    Ref<class Sprite> ImgAcc;
    Ref<Object> ring;
};
