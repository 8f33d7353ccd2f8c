#pragma once

#include <optional>
#include <string>

#include "engine/scene/Object.h"

// Somebody small who now and then runs across the screen, whatever stands still meanwhile, and wants to be caught. Who
// is on the way while the player talks or opens a window is gone, and comes another time.
class Runner : public Component {
   public:
    void StopSetting();

    void bind(Binder& b) override;

   protected:
    struct Habit {
        std::string frames;              // a family of two pictures
        float minWaitTime, maxWaitTime;  // real seconds between two runs
        float speed;
        bool fromAbove = false;  // its head points the way, up any wall
    };
    void keepRunning(Habit habit);  // anew

    // A layer, and how high in it the middle of the figure may be
    struct Track {
        Object* layer;
        float lowest, highest;
    };
    // Behind the buttons, between those at the top and at the foot; none while the player isn't free to play
    virtual std::optional<Track> track() const;

    virtual void caught(Object& where) = 0;

   private:
    static Track onTheGround(float edge);
    Routine MoveAndReturn();
    Routine cross(Track ground);
    Routine fade();
    void Btn_coc();

    Habit habit{};
    bool canClick = false;
    Ref<class Box> figure;
    Ref<class Image> _img;
};
