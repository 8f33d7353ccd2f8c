#pragma once

#include "engine/scene/Object.h"

// A pet in a panel nods and wags its tail, if it has one. It goes on while game time stands still.
class ImgPetAnim : public Component {
   public:
    void created() override;
    void shown() override;
    void hidden() override;

   private:
    Routine nod();
    Routine wag();

    Ref<Object> head, tail;
    Vec2 rest;
};
