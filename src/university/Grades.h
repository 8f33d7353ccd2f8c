/*
 * A scene component with two public calls, each consisting of NOT_BUILT alone.
 */
#pragma once

#include "engine/base/NotBuilt.h"
#include "engine/scene/Component.h"

// Exams and the average.
class Grades : public Component {
   public:
    void ExamSetting() { NOT_BUILT(); }
    void Btn_Exam() { NOT_BUILT(); }
};
