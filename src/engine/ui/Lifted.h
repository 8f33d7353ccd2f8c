#pragma once

#include "engine/drawing/Graphic.h"

// Shows something of the interface once more above what covers it, where it can be tapped. It stays in its place
// meanwhile. Lies in the layer "cover"; when its object is destroyed, the other one is covered again.
class Lifted final : public Graphic {
   public:
    explicit Lifted(Object& original) : original(original) {}

    Object* get() const { return original.get(); }
    void draw(DrawList& list, const Transform& place) override;

   private:
    Ref<Object> original;
};

Object& lift(Object& object);
