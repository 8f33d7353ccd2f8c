#pragma once

#include "engine/scene/Object.h"

// The creature of the real month, caught by walking into it: December's Santa runs about the home, January's guest
// waits at the gate, April's bunnies rest in town. The month is that of the last shift or class.
class QuestMonster : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;
    void contactBegan(Collider& other) override;

   private:
    Routine Cor_Statu_MovingSetting();
    Routine bowOut();

    int realMonth = 0;
    bool caught = false;
    Ref<class CreatureFigure> figure;
    Ref<class Walker> walker;
};
