#pragma once

#include "engine/scene/Object.h"

// A tube on the river. It bobs until it sinks.
class RiverStone : public Component {
   public:
    void SetStone();  // afloat again, in any colour
    void Sink();
    Vec2 landing() const;  // in the world: where a pet on it has its middle

    static constexpr double sinkSeconds = 0.5;

    void bind(Binder& b) override;
    void tick() override;

   private:
    Ref<Object> Visual, Landing, Splash;
    float floatRandomOffset = 0;
    bool afloat = true;
};
