#pragma once

#include "engine/scene/Object.h"

// The station of Dandelby, where the player arrives with the train and meets the first bill
class Tutorial3 : public Component {
   public:
    Routine Tuto3FirstSetting();  // until the bill is paid

    void bind(Binder& b) override;

   private:
    Routine theRide();
    Routine theBill();
    Routine MoveObject(float moveDistance);

    Ref<Object> Obj_Subway;
    std::vector<Ref<class EmtyNPC>> DummyList;  // who wait for the train; the last one is on the phone
};
