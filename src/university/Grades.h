#pragma once

#include "engine/Component.h"
#include "engine/NotBuilt.h"

// Exams and the average.
class Grades : public Component {
   public:
    void ExamSetting() { NOT_BUILT(); }
    void GradeAverage() { NOT_BUILT(); }
    void Btn_Exam() { NOT_BUILT(); }
};
