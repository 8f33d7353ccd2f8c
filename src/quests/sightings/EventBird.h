#pragma once

#include <vector>

#include "engine/pictures/Pictures.h"
#include "engine/scene/Object.h"

// The bird that turns up somewhere else on the screen every three seconds of a shift, with eggs for whoever taps it.
class EventBird : public Component {
   public:
    static void comeAndGo();  // a new shift: nobody has tapped it yet
    static void leave();

    static std::vector<PictureHandle> frames(bool weekend);  // of the colourful one, or of the sparrow

    void bind(Binder& b) override;

   private:
    Routine SpawnObjectAtRandomPositionRoutine();
    Routine ObjOff();
    void Btn_Click();

    inline static Ref<EventBird> _eventbird;

    bool weekend = false;
    int GetNow = 0;  // taps in this shift
    Running leaving;
    Ref<Object> bird, Trstext;
    Ref<class ObjAni> wings;
};
