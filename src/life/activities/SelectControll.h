#pragma once

#include "engine/scene/Object.h"
#include "life/Skills.h"
#include "life/activities/Activities.h"

// What follows when the player has reached a piece of furniture: the bar of an activity, or the question at the bed.
// The bar runs on the player, and ends without a gain when somebody takes the player over.
class SelectControll : public Component {
   public:
    void Btn_Select(int furniture);

    void meanwhile(Routine motion);  // beside the bar, which waits for its end

    Meal meal;                   // the one on the table, or the last. Who hears that a meal begins may change it.
    int FunKind = Skill::Films;  // the last hobby, which the television goes on with

    void bind(Binder& b) override;

   private:
    Routine StartTimer(const Activity* activity);
    Routine countDown();
    void StartTimerFinish();

    Ref<class Image> Icon_Timer;
    Ref<class Level> Bar;
    Ref<class Text> text_bar, Obj_Name;
    Running motion;
};
