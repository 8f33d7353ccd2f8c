#pragma once

#include <vector>

#include "engine/scene/Object.h"

// Pictures of the sky that pass by without end.
class DriftingSky : public Component {
   public:
    void bind(Binder& b) override;
    void tick() override;

   private:
    std::vector<Ref<Object>> images;
};
