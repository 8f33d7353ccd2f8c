#pragma once

#include "engine/scene/Object.h"

class Text;

// The report card on the phone. The subjects come in one by one and fill the bar; then the letter spins in, and for a
// top grade the stamp of the scholarship. It only shows: the semester is closed once its scores are read.
class DummyScore : public Component {
   public:
    void bind(Binder& b) override;
    void shown() override;

   private:
    Routine SpawnObjects();
    Routine ScoreUp(int subject, float before);
    void showTotal(float total);
    Routine ScaleAndRotate();
    Routine grantScholarship();

    Ref<class HEAD> _me;
    Ref<Text> Text_Name, Text_Grade, text_TotalScore, text_TotalScore2, text_Points, text_Notuti;
    std::vector<Ref<class ObjScore>> List_Score;
    Ref<class Level> Bar_Score;
    Ref<Object> Img_FinalGrade, Img_Notuti, BtnTrs_SocreExit;
};
