#pragma once

#include "engine/scene/Object.h"

// The exam at the end of a semester, from its button to the report card. Nothing of it is saved before that is put
// away: whoever quits earlier sits it again.
class Exams : public Component {
   public:
    bool due() const;
    void ExamSetting();  // while one is due, its button stands in place of all others
    void Btn_Exam();
    void sit();         // the player has come into the hall
    void ExamFinish();  // the report card was put away

    void created() override;

   private:
    Routine takeExam();
    Routine ExamBarSetting(double length);
    Routine goHome();

    bool underWay = false;
    Ref<Object> UI_Bot_ExamBar;
    Ref<class Level> bar;
};
