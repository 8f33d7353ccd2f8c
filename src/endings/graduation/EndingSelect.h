#pragma once

#include "endings/graduation/EndingPage.h"

// The choice between the endings that the run has earned.
class EndingSelect : public EndingPage {
   public:
    RoutineOf<int> EndingSelectWindowSetting(std::vector<int> endingList);  // tells which was taken

    void bind(Binder& b) override;

   private:
    void offer(int ending);

    int chosen = 0;
    Ref<Object> List_EndingSelect, ObjSelectArrow;
};
