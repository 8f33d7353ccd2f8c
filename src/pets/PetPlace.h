#pragma once

#include "engine/scene/Object.h"

struct PetData;

// A place in a window that a pet can take:  <pic id="Father" use="pets/place"/>
class PetPlace : public Component {
   public:
    void show(const PetData* pet);  // none: it is free
    Ref<Object> figure;

    void bind(Binder& b) override;

   private:
    Ref<Object> paw;
};
