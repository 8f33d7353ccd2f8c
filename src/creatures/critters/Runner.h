#pragma once

#include <string>

#include "engine/scene/Object.h"

// Somebody small who now and then runs across the screen, whatever stands still meanwhile, and wants to be caught.
class Runner : public Component {
   public:
    void StopSetting();

    void bind(Binder& b) override;

   protected:
    struct Habit {
        std::string frames;              // a family of two pictures
        float minWaitTime, maxWaitTime;  // real seconds between two runs
        float speed;
        bool fromAbove = false;  // its head points the way
    };
    void keepRunning(Habit habit);  // anew

    virtual void caught(Object& where) = 0;

   private:
    Routine MoveAndReturn();
    Routine cross();
    Routine fade();
    void Btn_coc();

    Habit habit{};
    bool canClick = false;
    Ref<class Box> figure;
    Ref<class Image> _img;
};
