#pragma once

#include "life/work/TimedWork.h"
#include "university/classes/ClassRules.h"

// A class, from the way there to the way home.
class ClassControll : public TimedWork {
   public:
    void Btn_GoClass2(const Lesson& lesson);  // whoever calls has asked whether the player is fit for it
    void enterRoom();                         // behind the black screen
    void attend();                            // when it has lifted
    void ClassFinish();                       // the result was read

    void created() override;

   private:
    Routine ClassCor();
    void attendAnHour();
    int GetScore() const { return tries.good * lesson.score; }
    void showProgress();
    void ClassPanelOn();
    Routine packUp();

    Lesson lesson;
    bool guided = false;  // by the bird, who leaves no time for introductions

    Ref<Object> UI_Bot_ClassBar, Icon_StarUp;
    Ref<Text> text_Class, text_ClassP_Star;
    std::vector<Ref<Text>> Text_Class;        // hours, score, the grade in sight
    std::vector<Ref<class Level>> Bar_Class;  // hours, the semester
    Ref<class Image> Icon_class;
    Ref<class FireworkEffectImage2> ExImageBar;
    Ref<class BonusBadges> badges;
};
