#pragma once

#include "engine/scene/Object.h"

// A plot of the field. It grows while the player stands on it, and is harvested by a step on it when it is ripe.
class FarmObj : public Component {
   public:
    void FarmFirstSetting(int plot);
    bool isEmpty() const { return growth() == 0; }
    void FarmSetting(int seed);  // plants it

    void bind(Binder& b) override;
    void hidden() override { letPlayerGo(); }
    void contactBegan(Collider& other) override;
    void contactEnded(Collider& other) override;

   private:
    int crop() const;
    int growth() const;
    void show();
    Routine Cor_GrowingUp();
    void ResetFarm();
    void letPlayerGo();

    int MyUID = 0;
    Ref<class Sprite> Img;
    Ref<Object> growBarObj, growBar;
    Running tending;
};
