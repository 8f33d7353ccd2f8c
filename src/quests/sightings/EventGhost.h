#pragma once

#include "engine/scene/Component.h"

// A ghost of the real September. It floats where it was put, and counts when it is tapped.
class EventGhost : public Component {
   public:
    void haunt();

    void bind(Binder& b) override;

   private:
    Routine hover();
    Routine fadeOut();
    void Btn_Click();

    Running floating;
    Ref<class Box> _img, _text;
};
