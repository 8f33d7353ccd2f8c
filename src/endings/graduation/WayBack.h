#pragma once

#include "engine/scene/Component.h"

// The bird turns the calendar back to the first week.
class WayBack : public Component {
   public:
    Routine CountDownRoutine();

    void bind(Binder& b) override;
    void shown() override { start(SmoothColorTransition()); }

   private:
    Routine SmoothColorTransition();
    void announce(int icon, int sentence);

    Ref<class Box> Colours;
    Ref<class Image> Img_birdicon;
    Ref<class Text> text_Reg, countdownText;
    Ref<class Level> Weeks;
};
